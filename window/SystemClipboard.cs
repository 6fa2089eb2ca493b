using System.Runtime.InteropServices;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>The clipboard that all programs of the system share.</summary>
sealed class SystemClipboard : Clipboard
{
    public override string Text
    {
        get
        {
            var text = Sdl.GetClipboard();
            var copy = Marshal.PtrToStringUTF8(text) ?? "";
            Sdl.Free(text);
            return copy;
        }
        set => Sdl.SetClipboard(value);
    }
}
