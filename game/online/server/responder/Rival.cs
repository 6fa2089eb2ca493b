namespace VoZurovaRevevo.Client;

/// <summary>A computer player. Its count is a function of time that never falls, so nothing of it has to be stored.</summary>
/// <param name="Skill">From 0, a beginner, to 1, an expert.</param>
/// <param name="Bend">Below 1 it gains most at first, above 1 at last.</param>
sealed record Rival(Profile Profile, double Skill, double Bend)
{
    const int Faces = 5;

    /// <summary>Draws rivals with names of their own, in the player's language. All else depends on the dice alone.</summary>
    /// <param name="skills">One for each rival.</param>
    public static List<Rival> Draw(Rng dice, IEnumerable<double> skills)
    {
        var names = Names();
        new Rng(dice.Range(0, int.MaxValue)).Shuffle(names);
        return [.. skills.Select((skill, i) => new Rival(
            new Profile(
                i < names.Count ? names[i] : $"{names[i % names.Count]}{i}",
                (int)GameEnum.propsType.headIcon1 + dice.Range(0, Faces),
                (int)GameEnum.propsType.headFrame1),
            skill,
            dice.Range(0.75f, 1.3f)))];
    }

    /// <summary>What it has of <paramref name="goal"/> when this share of its time has passed.</summary>
    public int CountAt(double share, double goal) => (int)(goal * Math.Pow(Math.Clamp(share, 0, 1), Bend));

    static List<string> Names()
    {
        // Nothing may have been shown yet, and the language is read with the first text.
        Localization.language = TripleEngineData.GetLanguage();
        var (table, language) = (ConfigManager.Instance.playerNameConfManConfMan, Localization.mLanguage.Replace("-", ""));
        var columns = ZintaroEngine.PlayerNameFlatBuf.Columns.Names;
        var column = columns.FirstOrDefault(name => name.Equals(language, StringComparison.OrdinalIgnoreCase)) ?? columns[0];
        return [.. table.GetInfo(column)?.awardItemList ?? [""]];
    }
}
