namespace VoZurovaRevevo.Triple;

/// <summary>What is reported at the start of a level.</summary>
public sealed class UserStartData : UserData
{
    public UserStartData(string message, string type, string key, string level, ReadOnlySpan<int> items)
    {
        this.message = message;
        this.type = type;
        this.key = key;
        this.level = level;
        item1 = $"{items[0]}";
        item2 = $"{items[1]}";
        item3 = $"{items[2]}";
        item4 = $"{items[3]}";
    }

    /// <summary>The moment of the start, by which the reports of a level belong together.</summary>
    public string key { get; set; }

    /// <summary>The boosters that the player paid to bring.</summary>
    public string item1 { get; set; }

    /// <inheritdoc cref="item1"/>
    public string item2 { get; set; }

    /// <inheritdoc cref="item1"/>
    public string item3 { get; set; }

    /// <inheritdoc cref="item1"/>
    public string item4 { get; set; }
}
