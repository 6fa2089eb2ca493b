namespace VoZurovaRevevo.Triple;

/// <content>For a template that brings a picture of its own for each kind of piece.</content>
public partial class Qv_JewelMagicTipsControl
{
    /// <summary>For plain jewels: blue, red, green, pink and yellow.</summary>
    public IReadOnlyList<Sprite?> Res { get; set; } = [];

    public Sprite? ResGold { get; set; }
    public Sprite? ResHorizontalSilver { get; set; }
    public Sprite? ResVerticalSilver { get; set; }
    public Sprite? ResMissile { get; set; }
    public Sprite? ResDYE { get; set; }
    public Sprite? ResPow { get; set; }
    public Sprite? ResDarts { get; set; }
    public Sprite? ResFlyTNT { get; set; }

    /// <summary>Shows the picture of a kind, or of a plain jewel's colour. Other kinds leave the picture as it is.</summary>
    public void SetJewelTipsBg(string tipsName, powerUpType PowerUp, bool Horizontal) => Icon.Sprite = PowerUp switch
    {
        powerUpType.NONE => Res.ElementAtOrDefault(tipsName switch { "red" => 1, "green" => 2, "pink" => 3, "yellow" or "white" => 4, _ => 0 }),
        powerUpType.LINE => Horizontal ? ResHorizontalSilver : ResVerticalSilver,
        powerUpType.BOMB => ResGold,
        powerUpType.DYE => ResDYE,
        powerUpType.MISSILE => ResMissile,
        powerUpType.POW => ResPow,
        powerUpType.DARTS => ResDarts,
        _ => Icon.Sprite,
    };

    public void SetResHSilverTipsBg() => Icon.Sprite = ResHorizontalSilver;
    public void SetResVSilverTipsBg() => Icon.Sprite = ResVerticalSilver;
    public void SetGoldTipsBg() => Icon.Sprite = ResGold;
    public void SetMissileTipsBg() => Icon.Sprite = ResMissile;
    public void SetDYETipsBg() => Icon.Sprite = ResDYE;
    public void SetPowTipsBg() => Icon.Sprite = ResPow;
    public void SetDartsTipsBg() => Icon.Sprite = ResDarts;
    public void SetFlyTNTTipsBg() => Icon.Sprite = ResFlyTNT;
}
