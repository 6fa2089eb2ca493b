using Google.FlatBuffers;

namespace VoZurovaRevevo.Core;

/// <summary>Reads files that ship with the game, whole and at once; a missing one gives null and a line in the log.</summary>
public static class AssetSyncLoader
{
    public static string? LoadTextFile(string filePath)
    {
        if (Read(filePath) is not { } bytes)
            return null;
        using var reader = new StreamReader(new MemoryStream(bytes));
        return reader.ReadToEnd();
    }

    public static string? LoadTextFileFromStreamingAsset(string? fileName) => string.IsNullOrEmpty(fileName) ? null : LoadTextFile(Shipped(fileName));

    public static byte[]? LoadBinaryFromFile(string? fileName) => string.IsNullOrEmpty(fileName) ? null : Read(Shipped(fileName));

    /// <summary>A table file, ready for its reader.</summary>
    public static ByteBuffer? LoadDataFromFB(string? filePath) => LoadBinaryFromFile(filePath) is { } bytes ? new ByteBuffer(bytes) : null;

    static string Shipped(string fileName) => World.Current.Files.ContentFolder + "/" + fileName;

    static byte[]? Read(string path)
    {
        try
        {
            return File.ReadAllBytes(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DebugWrap.LogError($"Load {path} failed! {e.Message}");
            return null;
        }
    }
}
