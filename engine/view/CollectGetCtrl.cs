using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Rises from a piece that counts for a mission: what was collected, and how many.</summary>
public sealed partial class CollectGetCtrl : Component
{
    const float TiltOfMissile = -45;

    public Label numText { get; set; } = null!;
    public Image iconImage { get; set; } = null!;

    public void Set(switchType type, int num, jewelColor jewelColor)
    {
        numText.Text = $"+{num}";
        if (type is not (switchType.makePowerUpJewelMission or switchType.collectJewelMission))
            return;

        var isMissile = type == switchType.makePowerUpJewelMission;
        var assets = EngineAssetManager.Instance;
        iconImage.Sprite = isMissile ? assets.GetMaterial($"MissileEffectMat{jewelColor}")?.Sprite : assets.GetSprite($"collectJewelIcon_{jewelColor}");
        iconImage.Object.LocalRotation = isMissile ? TiltOfMissile : 0;
    }
}
