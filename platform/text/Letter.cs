namespace Zintaro.Platform;

/// <summary>A letter in its typeface, with the character that it begins at. All measures are shares of the text's size.</summary>
readonly record struct Letter(Typeface Face, ushort Id, int Start, float Width, Vector2 Offset)
{
    /// <summary>Whether a new line may begin here.</summary>
    public bool MayOpenLine { get; init; }

    /// <summary>Whether the line ends here, whatever its length.</summary>
    public bool EndsLine { get; init; }

    public bool IsSpace { get; init; }

    /// <summary>The empty part of a wide stop or mark. At the end of a line it does not count, or the line would look pushed aside.</summary>
    public float Slack { get; init; }
}
