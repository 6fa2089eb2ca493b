using System.Numerics;

/// <summary>The gate into the next chapter.</summary>
public sealed class NextMapBtnControl : Component
{
    const string Rattle = "padlock/Rattle", Fall = "padlock/Fall";

    ClipPlayer _padlock = null!;

    public SceneObject LockBtn { get; private set; } = null!;
    public SceneObject OpenBtn { get; private set; } = null!;

    public static NextMapBtnControl On(SceneObject parent, Vector2 place)
    {
        var gate = MapGate.Stand(nameof(MapScene.NextMapBtn), parent, place).Add<NextMapBtnControl>();
        gate.OpenBtn = MapGate.Open(gate.Object, "gate_open");
        gate.LockBtn = Layout.PictureOn(gate.Object, "gate_locked").Object;
        gate._padlock = Layout.PictureOn(gate.LockBtn, "gate_padlock").Object.Add<ClipPlayer>();
        Layout.Pressable(gate.Object, gate.BtnClick);
        return gate;
    }

    public void Show(bool isOpen) => (LockBtn.Active, OpenBtn.Active) = (!isOpen, isOpen);

    /// <summary>The padlock falls, and the gate is open.</summary>
    public void Unlock() => _padlock.Play(Fall, ended: () => Show(isOpen: true));

    public void BtnClick()
    {
        if (LockBtn.Active && !_padlock.IsPlaying)
            _padlock.Play(Rattle);
        MapScene.instance?.MapDeliveryBtn(returnMap: false);
    }

    [Clips]
    static string Clips() => """
        padlock/Rattle
          offset: 0 0 0, 0.06 -8 0, 0.14 8 0, 0.22 -5 0, 0.3 0 0

        padlock/Fall
          offset: 0 0 0, 0.08 0 14, 0.3 0 -70
          alpha:  steady 0 1, 0.2 1, 0.3 0
        """;
}
