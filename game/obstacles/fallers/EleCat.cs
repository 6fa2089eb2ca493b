namespace VoZurovaRevevo.Triple;

/// <summary>A cat that jumps out of its bag and flies to the header.</summary>
public sealed class EleCat : Component
{
    internal const string TemplateKey = "game/level/element/cat";

    const float JumpTime = 0.45f;

    /// <summary>How far it comes in front when it leaves the bag.</summary>
    const int Rise = 200;

    /// <summary>Seconds between its jump and its flight.</summary>
    public float delayTime { get; set; }

    public IEnumerator<Wait> BeCollect(SceneObject? root)
    {
        if (Get<FlySelfCollect>() is not { } collect)
            yield break;
        Get<ClipPlayer>()?.Play();
        Object.SetParent(root, keepWorldPlace: true);
        // FlyToHeader takes this back.
        EventSystem.Instance.PushSynchronizationEvent(EventNames.DELAY_NOMOVECHECK_THING_HAPPEN, 1);
        foreach (var view in Object.GetAllBelow<View>())
        {
            view.Layer = Layers.Effect;
            view.Order += Rise;
        }

        Get<Qv_SceneObject2DShadow>()?.Enabled = false;

        yield return Wait.Seconds(delayTime);
        collect.FlyToHeader(nameof(TargetType.CatBackpack));
    }

    /// <summary>The header puts it to sleep when it has arrived, and nobody wakes it again.</summary>
    protected override void OnDisabled() => Object.Destroy();

    [Template(TemplateKey)]
    static void Furnish(SceneObject made)
    {
        made.Active = false;
        ObstacleOrder.AddPicture(made, "body", "cat");
        made.Add<ClipPlayer>(player => player.Clip = "CatJumps");
        made.Add<FlySelfCollect>();
        made.Add<EleCat>(cat => cat.delayTime = JumpTime);
    }

    [Clips]
    static string Clips() => """
        CatJumps
          offset body: 0 0 0.1, 0.24 0 0.85, 0.45 0 0.6, 1.1 0 0
          scale body:  0 0.6, 0.1 0.9 1.25, 0.26 1.3 1.2, 0.45 1.2, 1.1 1
          turn body:   0 0, 0.24 10, 0.45 -8, 0.7 8, 0.9 -6, 1.1 0
        """;
}
