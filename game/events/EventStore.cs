/// <summary>How the data of a live event stores its values, and finds them again in a save dictionary.</summary>
public static class EventStore
{
    /// <summary>Stores at once, with the cloud copy, so that a mark is saved together with its award.</summary>
    public static void Store(string key, int value) => TripleEngineData.instance.SaveData(key, value);

    /// <inheritdoc cref="Store(string, int)"/>
    public static void Store(string key, string value) => TripleEngineData.instance.SaveData(key, value);

    /// <summary>The dictionary's value; the stored one if it has none, or one of another type.</summary>
    public static int Restore(this IDictionary<string, object> dict, string key, int otherwise) =>
        dict.TryGetValue(key, out var value) && value is int number ? number : PrefsWrap.GetInt(key, otherwise);

    /// <inheritdoc cref="Restore(IDictionary{string, object}, string, int)"/>
    public static string Restore(this IDictionary<string, object> dict, string key, string otherwise) =>
        dict.TryGetValue(key, out var value) && value is string text ? text : PrefsWrap.GetString(key, otherwise);
}
