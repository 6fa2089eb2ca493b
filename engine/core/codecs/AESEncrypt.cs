using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;

namespace VoZurovaRevevo.Core;

/// <summary>Reads texts that were enciphered with the build's key and written in hexadecimal digits.</summary>
public static class AESEncrypt
{
    public static string? AesDecrypt(string? str)
    {
        if (string.IsNullOrEmpty(str))
            return null;
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(BuildSettings.Instance.CipherKey);
        return Encoding.UTF8.GetString(aes.DecryptCbc(FromBCDString(str), Encoding.UTF8.GetBytes(BuildSettings.Instance.CipherVector)));
    }

    /// <summary>Two digits make a byte; one that stands alone before white space or the end makes a byte of its own.</summary>
    [return: NotNullIfNotNull(nameof(buffer))]
    public static byte[]? FromBCDString(string? buffer)
    {
        if (buffer is null)
            return null;

        var bytes = new List<byte>(buffer.Length / 2);
        var high = -1;
        foreach (var letter in buffer)
        {
            if (char.IsAsciiHexDigit(letter))
            {
                var digit = letter <= '9' ? letter - '0' : (letter | 0x20) - 'a' + 10;
                if (high < 0)
                {
                    high = digit;
                    continue;
                }

                bytes.Add((byte)(high * 16 + digit));
            }
            else if (letter is not (' ' or '\r' or '\n' or '\t'))
            {
                throw new FormatException("需要传入一个正确的BCD字符串，BCD字符串中只能包含 0-9 A-F a-f 和空格，回车 制表符!");
            }
            else if (high >= 0)
            {
                bytes.Add((byte)high);
            }

            high = -1;
        }

        if (high >= 0)
            bytes.Add((byte)high);
        return [.. bytes];
    }
}
