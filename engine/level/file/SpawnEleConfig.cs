using System.Text.Json;
using System.Text.Json.Nodes;

namespace VoZurovaRevevo.Triple;

/// <summary>A piece that a spawner may draw.</summary>
public sealed record SpawnEleConfig
{
    public const int Unset = -1;

    public SpawnEleConfig()
    {
    }

    public SpawnEleConfig(int id, int pProb, int pMapLimit, int pGameLimit, int pIceShellLevel)
    {
        itemID = id;
        prob = pProb;
        mapLimit = pMapLimit;
        gameLimit = pGameLimit;
        iceSellLevel = pIceShellLevel;
    }

    public SpawnEleConfig(JsonElement jsonDict)
        : this(jsonDict.Int("I"), jsonDict.Int("P"), jsonDict.Int("M"), jsonDict.Int("G"), jsonDict.Int("S", 0))
    {
    }

    /// <summary>The chance, in percent of a draw.</summary>
    public int prob { get; set; }

    /// <summary>The catalogue id of the piece.</summary>
    public int itemID { get; set; } = Unset;

    /// <summary>How many of its kind may be on the board at once; 0 for any number.</summary>
    public int mapLimit { get; set; }

    /// <summary>How many of its kind may come in the whole game; 0 for any number.</summary>
    public int gameLimit { get; set; }

    /// <summary>The thickness of the ice that the piece comes in.</summary>
    public int iceSellLevel { get; set; }

    public JsonObject GetJsonDict() =>
        new() { ["P"] = prob, ["I"] = itemID, ["M"] = mapLimit, ["G"] = gameLimit, ["S"] = iceSellLevel };
}
