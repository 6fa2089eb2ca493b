using System.Text.Json.Nodes;

namespace VoZurovaRevevo.Core;

/// <content>What a social network answers, and the player's picture from it.</content>
public static partial class ZtUtil
{
    const int BytesPerPixel = 4;

    /// <summary>The friends who may be invited, then those who play. An answer of another form throws.</summary>
    public static List<JsonObject> DeserializeJSONFriends(string response)
    {
        var answer = JsonNode.Parse(response)?.AsObject() ?? throw new FormatException("The answer is null.");
        var friends = new List<JsonObject>();
        foreach (var group in (string[])["invitable_friends", "friends"])
        {
            if (!answer.TryGetPropertyValue(group, out var list))
                continue;
            foreach (var friend in list?["data"]?.AsArray() ?? throw new FormatException($"The answer has no {group}.data."))
                friends.Add(friend?.AsObject() ?? throw new FormatException($"An entry of {group} is null."));
        }

        return friends;
    }

    /// <summary>Always empty: the game takes nothing from a profile.</summary>
    public static Dictionary<string, string> DeserializeJSONProfile(string response) => [];

    /// <summary>Cuts a circle out of a picture; (<paramref name="cx"/>, <paramref name="cy"/>) is counted from the bottom left pixel.</summary>
    public static Texture CalculateTexture(int h, int w, float r, float cx, float cy, Texture sourceTex)
    {
        var pixels = sourceTex.Pixels ?? throw new ArgumentException($"The pixels of {sourceTex.Name} are not at hand.");
        var cut = new byte[h * w * BytesPerPixel];
        for (var y = 0; y < w; y++)
        {
            for (var x = 0; x < h; x++)
            {
                if ((x - cx) * (x - cx) + (y - cy) * (y - cy) > r * r)
                    continue;
                // Pixels are kept from the top row down.
                var from = ((sourceTex.Height - 1 - y) * sourceTex.Width + x) * BytesPerPixel;
                pixels.AsSpan(from, BytesPerPixel).CopyTo(cut.AsSpan(((w - 1 - y) * h + x) * BytesPerPixel));
            }
        }

        return new Texture(sourceTex.Name, h, w) { Pixels = cut };
    }
}
