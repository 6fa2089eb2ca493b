using System.IO.Compression;

namespace VoZurovaRevevo.Core;

/// <summary>Texts that ship together in one packed file, each under its path.</summary>
public sealed class AssetBundle(byte[] file)
{
    readonly ZipArchive _assets = new(new MemoryStream(file));

    /// <summary>The text of a path; the empty one when the file has none.</summary>
    public string LoadText(string path)
    {
        if (_assets.GetEntry(path) is not { } asset)
            return "";
        using var reader = new StreamReader(asset.Open());
        return reader.ReadToEnd();
    }
}
