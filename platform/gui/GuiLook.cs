namespace Zintaro.Platform;

/// <summary>How much a button stands out.</summary>
public enum GuiLook
{
    Plain,

    /// <summary>Without a background until the pointer is over it, for bars.</summary>
    Flat,
    Selected,

    /// <summary>The next step; at most one button in a window.</summary>
    Main,

    /// <summary>Wants a second look.</summary>
    Caution,

    /// <summary>Destroys something.</summary>
    Danger,
}
