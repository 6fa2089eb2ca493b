using System.Runtime.InteropServices;

namespace Zintaro.Window;

/// <summary>The memory of the C library, in which a software renderer keeps its textures.</summary>
static class NativeHeap
{
    const int MmapThreshold = -3;
    const int LargeBlock = 1 << 20;

    /// <summary>Has large blocks go back to the system when they are freed. Left alone, glibc keeps freed pages: some 20 MB of them.</summary>
    public static void ReturnLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var mallopt))
            Marshal.GetDelegateForFunctionPointer<SetOption>(mallopt)(MmapThreshold, LargeBlock);
    }

    delegate int SetOption(int option, int value);
}
