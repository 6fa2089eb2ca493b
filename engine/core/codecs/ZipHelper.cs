using System.IO.Compression;
using System.Text;

namespace VoZurovaRevevo.Core;

/// <summary>Packs texts: gzip, written in Base64.</summary>
public static class ZipHelper
{
    public static string GetStringByDataset(string? ds) => GZipCompressString(ds);

    public static string GZipCompressString(string? rawString) =>
        string.IsNullOrEmpty(rawString) ? "" : Convert.ToBase64String(Compress(Encoding.UTF8.GetBytes(rawString)));

    public static string GZipDecompressString(string? zippedString) =>
        string.IsNullOrEmpty(zippedString) ? "" : Encoding.UTF8.GetString(Decompress(Convert.FromBase64String(zippedString)));

    public static byte[] Compress(byte[] rawData)
    {
        var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Optimal))
            gzip.Write(rawData);
        return packed.ToArray();
    }

    public static byte[] Decompress(byte[] zippedData)
    {
        var raw = new MemoryStream();
        using (var gzip = new GZipStream(new MemoryStream(zippedData), CompressionMode.Decompress))
            gzip.CopyTo(raw);
        return raw.ToArray();
    }
}
