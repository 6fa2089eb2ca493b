using System.Globalization;

/// <summary>Reads awards from text.</summary>
public static class GameItem
{
    const int Fields = 3;

    /// <summary>Reads "item#count#minutes". A missing field is 0; one that is no number makes the award empty, and is logged.</summary>
    public static GameItemConf GetGameItem(string? text)
    {
        if (Read(text) is { } award)
            return award;
        World.Current.Log.Warning($"The reward \"{text}\" is skipped: it has a field that is no number.");
        return new GameItemConf();
    }

    /// <summary>Reads awards that are joined by ":", empty ones too.</summary>
    public static List<GameItemConf> GetGameItems(string? text) => [.. (text ?? "").Split(':').Select(GetGameItem)];

    /// <summary>Null when a field is no number.</summary>
    internal static GameItemConf? Read(string? text)
    {
        var numbers = new int[Fields];
        var fields = string.IsNullOrEmpty(text) ? [] : text.Split('#');
        for (var i = 0; i < Math.Min(fields.Length, Fields); i++)
            if (!int.TryParse(fields[i], CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        return new GameItemConf(numbers[0], numbers[1], numbers[2]);
    }
}
