using Google.FlatBuffers;

namespace VoZurovaRevevo.Core;

/// <summary>Reads files that ship with the game, whole and at once; a missing one gives null and a line in the log.</summary>
public static class AssetSyncLoader
{
    const float PixelsPerUnit = 100;

    /// <summary>A path as the system's web requests want it. The readers here open files directly and take the plain path.</summary>
    public static string ModifyPathByPlatfom(string path) => OperatingSystem.IsMacOS() || OperatingSystem.IsIOS() ? "file://" + path : path;

    public static string? LoadTextFile(string filePath) => Read(filePath, File.ReadAllBytes) is { } bytes ? Text(bytes) : null;

    public static string? LoadTextFileFromStreamingAsset(string? fileName) => LoadBinaryFromFile(fileName) is { } bytes ? Text(bytes) : null;

    public static byte[]? LoadBinaryFromFile(string? fileName) => string.IsNullOrEmpty(fileName)
        ? null
        : Read(fileName, static name => World.Current.Files.ReadContent(name) ?? throw new FileNotFoundException("There is no such file."));

    /// <summary>A table file, ready for its reader.</summary>
    public static ByteBuffer? LoadDataFromFB(string? filePath) => LoadBinaryFromFile(filePath) is { } bytes ? new ByteBuffer(bytes) : null;

    /// <summary>A picture from a file of its own; null when it can't be read. Each is read once.</summary>
    public static Sprite? LoadSpriteFormFile(string? fileName)
    {
        if (string.IsNullOrEmpty(fileName))
            return null;
        var known = World.Current.Get<LoadedSprites>().ByFile;
        try
        {
            if (!known.ContainsKey(fileName) && World.Current.Files.ReadContent(fileName) is { } file)
                known[fileName] = Texture.Decode(fileName, file).ToSprite(PixelsPerUnit);
            return known.GetValueOrDefault(fileName);
        }
        catch (Exception e) when (e is InvalidDataException || IsFileFault(e))
        {
            return null;
        }
    }

    public static Sprite? LoadSprite(string filename, string? defaultFileName = null) =>
        LoadSpriteFormFile(filename) ?? LoadSpriteFormFile(defaultFileName);

    /// <summary>The text of a file, in the encoding that its first bytes name, or else UTF-8.</summary>
    internal static string Text(byte[] bytes)
    {
        using var reader = new StreamReader(new MemoryStream(bytes));
        return reader.ReadToEnd();
    }

    static byte[]? Read(string name, Func<string, byte[]> read)
    {
        try
        {
            return read(name);
        }
        catch (Exception e) when (IsFileFault(e))
        {
            DebugWrap.LogError($"Load {name} failed! {e.Message}");
            return null;
        }
    }

    static bool IsFileFault(Exception e) => e is IOException or UnauthorizedAccessException;

    sealed class LoadedSprites
    {
        public Dictionary<string, Sprite> ByFile { get; } = [];
    }
}
