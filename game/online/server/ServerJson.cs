using System.Text.Json;

namespace VoZurovaRevevo.Client;

/// <summary>Reads JSON into dictionaries, lists, texts, longs, doubles and bools. <see cref="JsonText"/> writes them.</summary>
public static class ServerJson
{
    public static Dictionary<string, object?>? ReadObject(string text) => Read(text) as Dictionary<string, object?>;

    /// <summary>Null for a text that is no JSON, or is nested more than 64 deep.</summary>
    public static object? Read(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text.TrimStart('\uFEFF'));
            return Read(document.RootElement);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or ArgumentException)
        {
            // The last two are thrown for half a surrogate pair.
            return null;
        }
    }

    static object? Read(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Object => ReadMembers(value),
        JsonValueKind.Array => value.EnumerateArray().Select(Read).ToList(),
        JsonValueKind.String => value.GetString(),
        JsonValueKind.Number when value.TryGetInt64(out var whole) => whole,
        JsonValueKind.Number when value.TryGetDouble(out var number) => number,
        JsonValueKind.True or JsonValueKind.False => value.GetBoolean(),
        _ => null,
    };

    static Dictionary<string, object?> ReadMembers(JsonElement value)
    {
        var members = new Dictionary<string, object?>();
        foreach (var member in value.EnumerateObject())
            members[member.Name] = Read(member.Value);
        return members;
    }
}
