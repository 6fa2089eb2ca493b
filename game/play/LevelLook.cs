/// <summary>The colour in which the header and the windows of a level tell how hard it is, or that it is a loop level.</summary>
/// <param name="Colour">Ends the names of the pictures in this look; empty for the usual violet.</param>
/// <param name="Rim">The darkest tone of that colour.</param>
/// <param name="Mark">The picture of what a good score earns.</param>
public sealed record LevelLook(string Colour, Color Rim, string Mark = "star")
{
    public static readonly LevelLook Easy = new("", Palette.VioletRim);
    public static readonly LevelLook Normal = new("_pink", Palette.PinkRim);
    public static readonly LevelLook Hard = new("_red", Palette.RedRim);
    public static readonly LevelLook Loop = new("_blue", Palette.BlueRim, "crown");

    /// <summary>For texts on a picture of this look.</summary>
    public Lettering Lettering { get; } = Lettering.Rimmed(Rim) with { Bottom = Palette.PaleGold };

    /// <summary>The look of the level that is played, or is about to be.</summary>
    public static LevelLook Current => Of(QvGameData.CurrentLevel, TripleEngineData.instance.isLoopLevel);

    public static LevelLook Of(int level, bool isLoop = false) =>
        isLoop ? Loop : Of(ConfigManager.Instance.levelPropertyConfMan.GetInfo(level)?.difficulty ?? levelDifficulty.easy);

    /// <summary>An unknown difficulty looks like the easiest.</summary>
    public static LevelLook Of(levelDifficulty difficulty) => difficulty switch
    {
        levelDifficulty.normal => Normal,
        levelDifficulty.hard => Hard,
        _ => Easy,
    };

    /// <summary>The name, in this look, of a picture that is packed with <c>colours=yes</c>: "level_panel", "level_tray", "level_badge", "level_track".</summary>
    public string Picture(string name) => name + Colour;
}
