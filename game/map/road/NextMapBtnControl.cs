/// <summary>The gate into the next chapter.</summary>
public sealed class NextMapBtnControl : Component
{
    /// <summary>Seconds from <see cref="Unlock"/> until there is room to go through.</summary>
    public const float OpeningTime = 0.55f;

    const string Rattle = "gate/Rattle", Opening = "gate/Open";

    ClipPlayer _clips = null!;

    public SceneObject LockBtn { get; private set; } = null!;
    public SceneObject OpenBtn { get; private set; } = null!;

    public static NextMapBtnControl On(SceneObject parent, Vector2 place)
    {
        var gate = MapGate.Stand(nameof(MapScene.NextMapBtn), parent, place).Add<NextMapBtnControl>();
        gate.OpenBtn = MapGate.Open(gate.Object, "gate_open");
        gate.LockBtn = new SceneObject(nameof(LockBtn), gate.Object);
        gate.LockBtn.Add<Frame>().Fill();
        gate._clips = gate.LockBtn.Add<ClipPlayer>();
        foreach (var part in (ReadOnlySpan<string>)["gate_door_left", "gate_door_right", "gate_locked", "gate_chain", "gate_padlock"])
            Layout.PictureOn(gate.LockBtn, part);
        Layout.Pressable(gate.Object, gate.BtnClick);
        return gate;
    }

    public void Show(bool isOpen)
    {
        LockBtn.Active = !isOpen;
        OpenBtn.Active = isOpen;
    }

    /// <summary>Padlock and chain fall, and the doors swing open.</summary>
    public void Unlock() => _clips.Play(Opening, ended: () => Show(isOpen: true));

    public void BtnClick()
    {
        if (LockBtn.Active && !_clips.IsPlaying)
            _clips.Play(Rattle);
        MapScene.instance?.MapDeliveryBtn(returnMap: false);
    }

    // A door narrows about the middle of the gate; its offset keeps the hinge in place.
    [Clips]
    static string Clips() => """
        gate/Rattle
          offset gate_padlock: 0 0 0, 0.06 -8 0, 0.14 8 0, 0.22 -5 0, 0.3 0 0

        gate/Open
          offset gate_padlock:    0 0 0, 0.08 0 14, 0.3 0 -70
          alpha gate_padlock:     steady 0 1, 0.2 1, 0.3 0
          offset gate_chain:      0 0 0, 0.1 0 0, 0.32 0 -50
          alpha gate_chain:       steady 0 1, 0.2 1, 0.32 0
          scale gate_door_left:   0 1, 0.28 1, 0.65 0.35 1
          scale gate_door_right:  0 1, 0.28 1, 0.65 0.35 1
          offset gate_door_left:  0 0 0, 0.28 0 0, 0.65 -49 0
          offset gate_door_right: 0 0 0, 0.28 0 0, 0.65 49 0
        """;
}
