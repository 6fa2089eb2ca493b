namespace Zintaro.Platform;

/// <summary>What the colour of a text says.</summary>
public enum GuiTone { Plain, Quiet, Accent, Good, Warning, Bad }
