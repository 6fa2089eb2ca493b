using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace VoZurovaRevevo.Core;

/// <summary>Small conversions of texts and numbers.</summary>
public static partial class ZtUtil
{
    const string IdLetters = "0123456789abcdefghijklmnopqrstuvwxABCDEFGHIJKLMNOPQRSTUVWXYZ";

    public static string Base64Decode(string encoded) => ByteToString(Convert.FromBase64String(encoded));

    public static string ByteToString(byte[] data) => Encoding.UTF8.GetString(data);

    public static byte[] StringToByte(string input) => Encoding.UTF8.GetBytes(input);

    /// <summary>The digest in 32 small hexadecimal digits.</summary>
    public static string MD5(string strToEncrypt) => Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(StringToByte(strToEncrypt)));

    public static int StrToInteger(string? input, int defaultValue) =>
        int.TryParse(input, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : defaultValue;

    /// <summary>Hides a number from those who search the memory for it: each call gives another text.</summary>
    public static string EncryptInt(int raw) =>
        Convert.ToBase64String(StringToByte(string.Create(CultureInfo.InvariantCulture, $"{Filler()} {raw} {Filler()}")));

    /// <summary>The number in such a text, or the default when it is none.</summary>
    public static int DecryptInt(string? encrypted, int defaultValue = 0)
    {
        var bytes = new byte[encrypted?.Length ?? 0];
        return Convert.TryFromBase64String(encrypted ?? "", bytes, out var length)
            && Encoding.UTF8.GetString(bytes, 0, length).Split(' ') is [_, var hidden, _]
                ? StrToInteger(hidden, defaultValue)
                : defaultValue;
    }

    /// <summary>An id that nobody else has; its letters lack y and z.</summary>
    public static string GenerateUniqueId(int lenght) => RandomNumberGenerator.GetString(IdLetters, lenght);

    static int Filler() => RandomNumberGenerator.GetInt32(1000, 10000);
}
