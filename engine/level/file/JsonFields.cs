using System.Text.Json;
using System.Text.Json.Nodes;

namespace VoZurovaRevevo.Triple;

/// <summary>Reads the fields of a level file. Whatever is missing or of another kind makes the file invalid.</summary>
static class JsonFields
{
    public static int Int(this JsonElement json, string key) => Required(json, key).ToInt();

    public static int Int(this JsonElement json, string key, int otherwise) =>
        json.TryGetProperty(key, out var value) ? value.ToInt() : otherwise;

    /// <summary>Any JSON number, without its fraction.</summary>
    public static int ToInt(this JsonElement value)
    {
        if (value.TryGetInt32(out var whole))
            return whole;
        var number = value.GetDouble();
        return Math.Abs(number) <= int.MaxValue ? (int)number : throw new FormatException($"{value} is no number that a level can hold.");
    }

    public static JsonElement Required(this JsonElement json, string key) =>
        json.TryGetProperty(key, out var value) ? value : throw new FormatException($"\"{key}\" is missing.");

    public static JsonElement.ArrayEnumerator List(this JsonElement json, string key) => Required(json, key).EnumerateArray();

    /// <summary>The whole numbers of a list; none when the key is absent.</summary>
    public static List<int> Ints(this JsonElement json, string key)
    {
        var numbers = new List<int>();
        if (json.TryGetProperty(key, out var list))
            foreach (var value in list.EnumerateArray())
                numbers.Add(value.ToInt());
        return numbers;
    }

    public static float Float(this JsonElement json, string key, float otherwise)
    {
        if (!json.TryGetProperty(key, out var value))
            return otherwise;
        return value.GetSingle() is var number && float.IsFinite(number) ? number : throw new FormatException($"\"{key}\" is too large.");
    }

    public static JsonArray ToJson(this List<int> numbers)
    {
        var json = new JsonArray();
        foreach (var number in numbers)
            json.Add((JsonNode)number);
        return json;
    }
}
