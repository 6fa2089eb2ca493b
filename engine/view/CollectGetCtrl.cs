namespace VoZurovaRevevo.Triple;

/// <summary>Rises from a piece that counts for a mission: what was collected, and how many.</summary>
public sealed partial class CollectGetCtrl : Component
{
    Vector3 _piece;

    public Label numText { get; set; } = null!;
    public Image iconImage { get; set; } = null!;

    public void Set(switchType type, int num, jewelColor jewelColor)
    {
        _piece = Position;
        numText.Text = $"+{num}";
        if (type is not (switchType.makePowerUpJewelMission or switchType.collectJewelMission))
            return;

        // The missile is drawn tilted already.
        var assets = EngineAssetManager.Instance;
        iconImage.Sprite = type == switchType.makePowerUpJewelMission
            ? assets.GetMaterial($"MissileEffectMat{jewelColor}")?.Sprite
            : assets.GetSprite($"collectJewelIcon_{jewelColor}");
    }

    /// <summary>It leaves with the board, while its canvas stays before the camera.</summary>
    protected override void OnLateStep() => Object.Position = _piece;
}
