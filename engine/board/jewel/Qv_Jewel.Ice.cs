namespace VoZurovaRevevo.Triple;

/// <content>The ice around the piece, which holds it until hits have broken it.</content>
public partial class Qv_Jewel
{
    /// <summary>The catalogue records of thin and thick ice.</summary>
    const int ICE_SHELL_LEVEL1 = 220, ICE_SHELL_LEVEL2 = 221;

    const string BreakOfThin = "game/level/effect/IceShell1Break", BreakOfThick = "game/level/effect/IceShell2Break";

    const int InFrontOfJewel = PictureOrder + 5;

    SceneObject? _iceShell;

    /// <summary>The thickness of the ice; 0 for none.</summary>
    public int iceShellLevel { get; private set; }

    public int GetShellIceLevel() => iceShellLevel;

    /// <summary>Lets the ice grow, or break before the player's eyes.</summary>
    public void SetShellIceLevel(int i)
    {
        if (i == iceShellLevel)
            return;
        if (i < iceShellLevel)
        {
            if (EngineAssetManager.Instance.GetSceneObject(iceShellLevel == 1 ? BreakOfThin : BreakOfThick, getFromPool: true) is { } shards)
            {
                shards.Position = Position;
                shards.Active = true;
            }

            EventSystem.Instance.PlaySound("LeafDestroySound");
        }

        iceShellLevel = i;
        UpdateIceShellDisplay();
    }

    /// <summary>Takes the ice off a piece that nobody sees.</summary>
    internal void ForgetIceShell()
    {
        iceShellLevel = 0;
        UpdateIceShellDisplay();
    }

    [Template("game/level/element/iceShell1"), Template("game/level/element/iceShell2")]
    static void FurnishIceShell(SceneObject made, string key) =>
        made.Showing(key.EndsWith('1') ? "ice_shell_1" : "ice_shell_2", Layers.Cage, InFrontOfJewel);

    /// <summary>Shows the ice as it is now.</summary>
    public void UpdateIceShellDisplay()
    {
        _iceShell?.Destroy();
        _iceShell = CreateShellGo(iceShellLevel);
    }

    /// <summary>The picture of ice of some thickness, on the piece; thicker ice than there is looks like none.</summary>
    SceneObject? CreateShellGo(int level)
    {
        var id = level switch { 1 => ICE_SHELL_LEVEL1, 2 => ICE_SHELL_LEVEL2, _ => -1 };
        return N_ItemConfigs.Instance.GetItemConfig(id) is { } record ? SceneObject.From(AssetLoader.LoadTemplate(record.templateName), JewelTipsAni?.Object ?? Object) : null;
    }
}
