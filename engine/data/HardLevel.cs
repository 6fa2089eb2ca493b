namespace VoZurovaRevevo.Triple;

/// <summary>A group of three hard levels beside the map, with a gift at its end.</summary>
public sealed class HardLevel
{
    public int id { get; set; }

    /// <summary>The level of the map that opens the group.</summary>
    public int openlevel { get; set; }

    public string number { get; set; } = "";
    public string numberb { get; set; } = "";
    public string levellist { get; set; } = "";
    public string award { get; set; } = "";
    public int boxType { get; set; }

    /// <summary>The stars won in each level.</summary>
    public int[] star { get; } = new int[3];

    /// <summary>1 once the gift was taken.</summary>
    public int isGet { get; set; }

    public void Clear()
    {
        Array.Clear(star);
        isGet = 0;
    }

    /// <summary>Takes up a stored group; the stars are joined by ":".</summary>
    public void SetServerData(int id, string starInfo, string getState)
    {
        this.id = id;
        var stars = starInfo.Split(':');
        for (var i = 0; i < star.Length && i < stars.Length; i++)
            star[i] = ZtUtil.StrToInteger(stars[i], 0);
        isGet = ZtUtil.StrToInteger(getState, 0);
    }
}
