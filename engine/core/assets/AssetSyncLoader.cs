using Google.FlatBuffers;

namespace VoZurovaRevevo.Core;

/// <summary>Reads files that ship with the game, whole and at once; a missing one gives null and a line in the log.</summary>
public static class AssetSyncLoader
{
    const float PixelsPerUnit = 100;

    public static string? LoadTextFile(string filePath) => Text(Read(filePath, File.ReadAllBytes));

    public static string? LoadTextFileFromStreamingAsset(string? fileName) => Text(LoadBinaryFromFile(fileName));

    public static byte[]? LoadBinaryFromFile(string? fileName) => string.IsNullOrEmpty(fileName)
        ? null
        : Read(fileName, static name => World.Current.Files.ReadContent(name) ?? throw new FileNotFoundException("There is no such file."));

    /// <summary>A table file, ready for its reader.</summary>
    public static ByteBuffer? LoadDataFromFB(string? filePath) => LoadBinaryFromFile(filePath) is { } bytes ? new ByteBuffer(bytes) : null;

    /// <summary>A picture from a file of its own; null when it can't be read.</summary>
    public static Sprite? LoadSpriteFormFile(string? fileName)
    {
        if (string.IsNullOrEmpty(fileName) || World.Current.Files.ReadContent(fileName) is not { } file)
            return null;
        try
        {
            return Texture.Decode(fileName, file).ToSprite(PixelsPerUnit);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    public static Sprite? LoadSprite(string filename, string? defaultFileName = null) =>
        LoadSpriteFormFile(filename) ?? LoadSpriteFormFile(defaultFileName);

    static string? Text(byte[]? bytes)
    {
        if (bytes is null)
            return null;
        using var reader = new StreamReader(new MemoryStream(bytes));
        return reader.ReadToEnd();
    }

    static byte[]? Read(string name, Func<string, byte[]> read)
    {
        try
        {
            return read(name);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DebugWrap.LogError($"Load {name} failed! {e.Message}");
            return null;
        }
    }
}
