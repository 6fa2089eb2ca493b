namespace VoZurovaRevevo.Client;

/// <summary>How a player appears in a list.</summary>
sealed record Profile(string Name, int Head, int Frame)
{
    /// <summary>The player's row in an answer.</summary>
    public Dictionary<string, object?> Row(string countKey, int count) =>
        new() { [countKey] = count, ["nickname"] = Name, ["headicon"] = Head, ["headframe"] = Frame };
}
