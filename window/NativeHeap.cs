using System.Runtime.InteropServices;

namespace Zintaro.Window;

/// <summary>The memory of the C library, in which a software renderer keeps its textures.</summary>
static class NativeHeap
{
    const int MmapThreshold = -3, TrimThreshold = -1;
    const int LargeBlock = 1 << 18;

    /// <summary>Has large blocks go back to the system when they are freed, and the free end of each heap too. Left alone, glibc keeps some 30 MB.</summary>
    public static void ReturnLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var mallopt))
        {
            var set = Marshal.GetDelegateForFunctionPointer<SetOption>(mallopt);
            set(MmapThreshold, LargeBlock);
            set(TrimThreshold, LargeBlock);
        }
    }

    delegate int SetOption(int option, int value);
}
