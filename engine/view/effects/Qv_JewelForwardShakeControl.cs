namespace VoZurovaRevevo.Triple;

/// <summary>The two pieces of an effect in which they circle each other. Each looks as it did on the board.</summary>
public sealed class Qv_JewelForwardShakeControl : Component
{
    public SpriteView First { get; set; } = null!;

    public SpriteView Second { get; set; } = null!;

    public static Material? GetMat(string name) => EngineAssetManager.Instance.GetMaterial(name);

    /// <summary>Shows a bomb.</summary>
    public static void SetColor1(SpriteView view, string color) => Show(view, color, powerUpType.BOMB);

    /// <summary>Shows a line blaster.</summary>
    public static void SetColor2(SpriteView view, string color, bool horizontal) => Show(view, color, powerUpType.LINE, horizontal);

    public static void SetMissileColor(SpriteView view, string color) =>
        Show(view, color, powerUpType.MISSILE, name: QvMapData.Instance.isDoubleMissile ? "dualrocket" : "");

    public static void SeFlyTNTColor(SpriteView view, string color) => Show(view, color, powerUpType.FLYTNT);

    /// <summary>Takes kind, colour and direction of both pieces.</summary>
    public void Init(powerUpType IsBomb1, string color1, bool Horizontal1, powerUpType IsBomb2, string color2, bool Horizontal2)
    {
        Dress(First, IsBomb1, color1, Horizontal1);
        Dress(Second, IsBomb2, color2, Horizontal2);
    }

    static void Dress(SpriteView view, powerUpType kind, string color, bool horizontal)
    {
        switch (kind)
        {
            case powerUpType.WIND_MILL:
                view.Sprite = PictureNames.Find(Qv_Jewel.PictureOfOrb);
                break;
            case powerUpType.BOMB:
                SetColor1(view, color);
                break;
            case powerUpType.LINE:
                SetColor2(view, color, horizontal);
                break;
            case powerUpType.MISSILE:
                SetMissileColor(view, color);
                break;
            case powerUpType.FLYTNT:
                SeFlyTNTColor(view, color);
                break;
            default:
                Show(view, color, kind);
                break;
        }
    }

    static void Show(SpriteView view, string color, powerUpType kind, bool horizontal = false, string name = "") =>
        view.Sprite = TripleAssetManager.Instance.GetJewelSprite(GameEnumFunc.colorStrToEnum(color), kind, name, horizontal);
}
