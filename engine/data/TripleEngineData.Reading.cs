namespace VoZurovaRevevo.Triple;

/// <content>Stored values by the names under which windows ask for them.</content>
public sealed partial class TripleEngineData
{
    public int GetOpendedLevel() => openedLevel;

    public int GetFirstLoading() => firstLoading;

    public int GetPlayerCoin() => playerCoin;

    public int GetHammer() => singleBreaker;

    public int GetCrossBreaker() => rowBreaker;

    public int GetColumnBreaker() => columnBreaker;

    public int GetReset() => rainbowBreaker;

    public int GetOvenBreaker() => ovenBreaker;

    public int GetGlove() => fiveMoves;

    public int GetBeginChooseOne() => beginEffectOne;

    public int GetBeginChooseTwo() => beginEffectTwo;

    public int GetBeginChooseThree() => beginEffectThree;

    /// <summary>The opened level in at least five digits.</summary>
    public string GetOpenLevelStr() => $"{openedLevel:00000}";

    /// <summary>An old count of boosters by its place in the old bar.</summary>
    public int GetItemNum(int id) => id switch
    {
        0 => singleBreaker,
        1 => rowBreaker,
        2 => columnBreaker,
        3 => rainbowBreaker,
        4 => fiveMoves,
        6 => beginEffectOne,
        7 => beginEffectTwo,
        8 => beginEffectThree,
        _ => 0,
    };
}
