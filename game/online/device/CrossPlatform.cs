/// <summary>How much room and memory this computer has. Asking never fails.</summary>
public static class CrossPlatform
{
    const int Kilobyte = 1024;

    /// <summary>The bytes that are free in the player's folder. Unknown counts as unlimited.</summary>
    public static long GetFreeDiskSpace()
    {
        try
        {
            return new DriveInfo(World.Current.Files.DataFolder).AvailableFreeSpace;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return long.MaxValue;
        }
    }

    /// <summary>The megabytes that the game could still take, as the garbage collector last saw them.</summary>
    public static long getAvailMemory()
    {
        var memory = GC.GetGCMemoryInfo();
        var taken = Math.Max(memory.MemoryLoadBytes, Environment.WorkingSet);
        return Math.Max(0, memory.TotalAvailableMemoryBytes - taken) / Kilobyte / Kilobyte;
    }

    /// <summary>The kilobytes of memory that the game uses.</summary>
    public static int getPSS() => int.CreateSaturating(Environment.WorkingSet / Kilobyte);

    /// <summary>The kilobytes of it that its own objects take.</summary>
    public static int getTotalUsedMemory() => int.CreateSaturating(GC.GetTotalMemory(forceFullCollection: false) / Kilobyte);
}
