using System.Security.Cryptography;
using System.Text;

namespace Zintaro.Tests;

public sealed class CodecTests
{
    const string Key = "0123456789abcdef0123456789abcdef", Vector = "fedcba9876543210";

    [Theory]
    [InlineData("")]
    [InlineData("jewels, 宝石 and\nlines")]
    public void A_packed_text_comes_back(string text)
    {
        var packed = ZipHelper.GetStringByDataset(text);
        Assert.Equal(text, ZipHelper.GZipDecompressString(packed));
        if (text.Length > 0)
            Assert.Equal([0x1F, 0x8B], Convert.FromBase64String(packed)[..2]);
    }

    [Fact]
    public void Settings_and_levels_are_deciphered_with_the_keys_of_the_build()
    {
        using var test = new TestWorld();
        test.World.Files.ReplaceContent(BuildSettings.FileName, Encoding.UTF8.GetBytes(
            $"cipherKey={Key}\r\ncipherVector={Vector}\nlevelKey=1,2,3,4,5,6,7,8,9,10,11,12,13,14,15"));
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(Key);
        var secret = Convert.ToHexString(aes.EncryptCbc(Encoding.UTF8.GetBytes("isQa=true"), Encoding.UTF8.GetBytes(Vector)));

        Assert.Equal("isQa=true", AESEncrypt.AesDecrypt(secret.Insert(8, "\r\n").ToLowerInvariant()));
        Assert.Null(AESEncrypt.AesDecrypt(""));
        Assert.Equal("aaaaaaaaaaaaaaaaa\uFFFF", ReplaceEncrypt.Decrypt("bcdefghijklmnopbc\u0002"));
    }

    [Fact]
    public void A_build_without_keys_says_so()
    {
        using var test = new TestWorld();
        Assert.Contains("cipherKey", Assert.Throws<InvalidOperationException>(() => AESEncrypt.AesDecrypt("00")).Message);
    }

    [Theory]
    [InlineData("0a1b", new byte[] { 10, 27 })]
    [InlineData("a 1B\n", new byte[] { 10, 27 })]
    [InlineData("0a1", new byte[] { 10, 1 })]
    public void A_lone_digit_is_a_byte_of_its_own(string text, byte[] bytes) => Assert.Equal(bytes, AESEncrypt.FromBCDString(text));

    [Fact]
    public void Only_digits_and_white_space_are_read() => Assert.Throws<FormatException>(() => AESEncrypt.FromBCDString("0g"));

    [Theory]
    [InlineData(0)]
    [InlineData(int.MinValue)]
    [InlineData(int.MaxValue)]
    public void A_hidden_number_comes_back(int number)
    {
        var hidden = ZtUtil.EncryptInt(number);
        Assert.Equal(number, ZtUtil.DecryptInt(hidden));
        Assert.Contains(Enumerable.Range(0, 5), _ => ZtUtil.EncryptInt(number) != hidden);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("no base64!")]
    [InlineData("MSAy")]
    [InlineData("MSB4IDI=")]
    public void What_hides_no_number_gives_the_default(string? text) => Assert.Equal(-7, ZtUtil.DecryptInt(text, -7));

    [Fact]
    public void Digests_have_32_small_digits() => Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", ZtUtil.MD5(""));

    [Fact]
    public void Friends_who_may_be_invited_come_first()
    {
        var friends = ZtUtil.DeserializeJSONFriends("""{"friends":{"data":[{"name":"b"}]},"invitable_friends":{"data":[{"name":"a"}]}}""");
        Assert.Equal(["a", "b"], friends.Select(friend => (string?)friend["name"]));
        Assert.Empty(ZtUtil.DeserializeJSONFriends("{}"));
        Assert.ThrowsAny<Exception>(() => ZtUtil.DeserializeJSONFriends("""{"friends":{}}"""));
    }

    [Fact]
    public void A_picture_is_cut_to_a_circle()
    {
        var source = new Texture("face", 4, 4) { Pixels = [.. Enumerable.Repeat((byte)200, 4 * 4 * 4)] };
        var cut = ZtUtil.CalculateTexture(4, 4, 2, 2, 2, source).Pixels!;

        // Row 0 from the bottom is the last one; only (2, 0) of it is within 2 pixels of (2, 2).
        var bottom = cut[(3 * 4 * 4)..].Chunk(4).Select(pixel => pixel[3]);
        Assert.Equal([0, 0, 200, 0], bottom);
    }
}
