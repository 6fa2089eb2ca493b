namespace Zintaro.Platform;

/// <summary>The mouse button with which a control was clicked in this frame.</summary>
public enum GuiClick { None, Left, Right, Middle }
