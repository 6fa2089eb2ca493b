namespace VoZurovaRevevo.Client;

/// <summary>How a player appears in a list.</summary>
sealed record Profile(string Name, int Head, int Frame)
{
    /// <summary>Its row in an answer.</summary>
    public Dictionary<string, object?> Row(string countKey, int count) =>
        new() { [countKey] = count, ["nickname"] = Name, ["headicon"] = Head, ["headframe"] = Frame };
}
