using System.Globalization;
using System.Text;
using System.Text.Json;

namespace VoZurovaRevevo.Triple;

/// <summary>Adds what else belongs to the player's state to the save text.</summary>
public delegate void AppendInfoDict(IDictionary<string, object> dict);

/// <content>The whole of the player's state in one text. Copies are made of it; nothing is ever loaded from one.</content>
public sealed partial class TripleEngineData
{
    /// <summary>What live events add.</summary>
    public AppendInfoDict? appendInfoDict { get; set; }

    /// <summary>What the records of boosters add.</summary>
    public AppendInfoDict? appendPropsInfoToDict { get; set; }

    public static string Base64(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));

    public static string UnBase64(string text) => Encoding.UTF8.GetString(Convert.FromBase64String(text));

    /// <summary>The save text.</summary>
    public string GameInfoDataString()
    {
        var dict = new OrderedDictionary<string, object>();
        SetBasicParameters(dict, false);
        return Base64(ZipHelper.GetStringByDataset(JsonText.Write(dict)));
    }

    /// <summary>The texts and whole numbers of a save text; none when it is no such text.</summary>
    public static Dictionary<string, object> ReadGameInfo(string text)
    {
        var dict = new Dictionary<string, object>();
        try
        {
            using var json = JsonDocument.Parse(ZipHelper.GZipDecompressString(UnBase64(text)));
            if (json.RootElement.ValueKind != JsonValueKind.Object)
                return dict;
            foreach (var entry in json.RootElement.EnumerateObject())
                Take(entry, dict);
        }
        catch (Exception e) when (e is FormatException or InvalidDataException or JsonException)
        {
            DebugWrap.LogError($"A save text can't be read: {e.Message}");
        }

        return dict;
    }

    /// <summary>Fills the dictionary that becomes the save text.</summary>
    public void SetBasicParameters(IDictionary<string, object> dict, bool withoutLevels)
    {
        if (openedLevel == 0)
            openedLevel = 1;
        foreach (var field in StoredFields)
            if (field.Copied)
                dict[field.Key] = string.Create(CultureInfo.InvariantCulture, $"{field.Get(this)}");
        appendInfoDict?.Invoke(dict);
        appendPropsInfoToDict?.Invoke(dict);
        if (withoutLevels)
            return;
        dict[Configure.level_statistics] = levelStatistics;
        dict[Configure.levelaward_statistics] = levelawardStatistics;
    }

    static void Take(JsonProperty entry, Dictionary<string, object> dict)
    {
        try
        {
            if (entry.Value.ValueKind == JsonValueKind.String)
                dict[entry.Name] = entry.Value.GetString()!;
            else if (entry.Value.ValueKind == JsonValueKind.Number && entry.Value.TryGetInt32(out var number))
                dict[entry.Name] = number;
        }
        catch (InvalidOperationException e)
        {
            // A name that was cut in the middle of an emoji leaves half of it.
            DebugWrap.LogError($"An entry of a save text can't be read: {e.Message}");
        }
    }
}
