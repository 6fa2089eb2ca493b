using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Zintaro.Content;

/// <summary>Short texts that are equal when what they stand for is equal.</summary>
public static class Key
{
    public static string Of(ReadOnlySpan<byte> bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes).AsSpan(0, 16));

    public static string Of(params IEnumerable<string?> parts) => Of(Encoding.UTF8.GetBytes(string.Join('\n', parts)));

    public static string OfFile(string path) => Of(File.ReadAllBytes(path));

    /// <summary>Stands for the names and the content of all files in a folder.</summary>
    public static string OfFolder(string path) => Of(Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories)
        .Order(StringComparer.Ordinal).Select(file => $"{Path.GetRelativePath(path, file)} {OfFile(file)}"));

    /// <summary>Stands for the code in a folder of the packer, which it carries with it: another maker makes other results.</summary>
    public static string OfMaker(string folder)
    {
        var packer = Assembly.GetExecutingAssembly();
        var code = packer.GetManifestResourceNames().Where(name => name.StartsWith(folder)).Order(StringComparer.Ordinal);
        return Of(code.Select(name =>
        {
            using var stream = packer.GetManifestResourceStream(name)!;
            return Convert.ToHexString(SHA256.HashData(stream));
        }));
    }
}
