namespace Zintaro.Window;

/// <summary>How a window covers the desktop; nothing when it is an ordinary one.</summary>
[Flags]
enum SdlWindowState : uint
{
    FullScreen = 0x1,
    Minimized = 0x40,
    Maximized = 0x80,
}
