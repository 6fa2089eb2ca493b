namespace Zintaro.Qa;

/// <summary>What testers can lay over the game. Each has an object that outlives the scenes, until it is switched off.</summary>
public sealed class Overlays : Singleton<Overlays>
{
    const float SecondColumn = 210;

    static readonly (string Label, Action<SceneObject> Furnish)[] All =
    [
        ("Memory", With<PssInfo>),
        ("Frame rate", With<cal_fps>),
        ("Drawing", With<Stats>),
        ("Draw calls", With<DCAnalysis>),
        ("Particles", static made => made.Add<ParticleCountApi>(static counter => counter.CountsWholeScene = true)),
        ("Level in play", With<LevelInfoLog>),
        ("Special pieces", With<SpecialJewelLog>),
        ("Tool bar button", DebugToolButton.Furnish),
        ("Print the board", With<GameDebug>),
        ("Print special pieces", With<CodeRead>),
        ("Print the screen size", With<PrintScreen>),
        ("Steered drops", With<Qv_JewelDropManagerTest>),
        ("Where pieces fall", static made => made.Add<FallPosCtrl>(static panel => panel.FollowsPointer = true)),
        ("Season items", With<Test>),
    ];

    readonly SceneObject?[] _shown = new SceneObject?[All.Length];

    /// <summary>Shows the first, the line of memory.</summary>
    public void Begin() => Switch(0, isOn: true);

    public void ShowAll()
    {
        for (var i = 0; i < All.Length; i++)
            Switch(i, isOn: true);
    }

    public void DrawList(IDebugGui gui)
    {
        for (var i = 0; i < All.Length; i++)
        {
            if (i % 2 == 1)
                gui.Beside(SecondColumn);
            var isOn = _shown[i] is { IsActive: true };
            if (gui.Toggle(All[i].Label, ref isOn))
                Switch(i, isOn);
        }
    }

    static void With<T>(SceneObject made) where T : Component, new() => made.Add<T>();

    void Switch(int index, bool isOn)
    {
        _shown[index].Alive()?.Destroy();
        _shown[index] = null;
        if (isOn)
            All[index].Furnish(_shown[index] = new SceneObject(All[index].Label) { Survives = true });
    }
}
