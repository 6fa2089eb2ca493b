namespace Zintaro.Platform;

/// <summary>Holds the text that was copied last. A window puts the system's own in its place, which all programs share.</summary>
public class Clipboard
{
    public virtual string Text { get; set; } = "";
}
