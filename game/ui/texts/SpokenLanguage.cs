/// <summary>The language that a world speaks, with all its texts.</summary>
sealed class SpokenLanguage
{
    /// <summary>All languages by the names under which the choice is stored: the name of the table, and the one that fonts know.</summary>
    public static readonly IReadOnlyDictionary<string, (string File, string Font)> Tables = new Dictionary<string, (string, string)>
    {
        ["en"] = ("en", "en"),
        ["Russia"] = ("Russia", "ru"),
        ["zh-Hans"] = ("zh_Hans", "zh-Hans"),
        ["Tzh-Hans"] = ("Tzh_Hans", "zh-Hant"),
        ["Germany"] = ("Germany", "de"),
        ["France"] = ("France", "fr"),
        ["Italy"] = ("Italy", "it"),
        ["Spain"] = ("Spain", "es"),
        ["Portugal"] = ("Portugal", "pt"),
        ["Polish"] = ("Polish", "pl"),
        ["Japanese"] = ("Japanese", "ja"),
        ["Korean"] = ("Korean", "ko"),
        ["Indonesian"] = ("Indonesian", "id"),
        ["Turkish"] = ("Turkish", "tr"),
    };

    public string Name { get; private set; } = "";

    public IReadOnlyDictionary<string, string> Texts { get; private set; } = new Dictionary<string, string>();

    public void Speak(string name, IReadOnlyDictionary<string, string> texts)
    {
        Name = name;
        Texts = texts;
        World.Current.Get<Typefaces>().Language = Tables[name].Font;
    }
}
