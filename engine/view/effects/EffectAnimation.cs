namespace VoZurovaRevevo.Triple;

/// <summary>Brings what an effect passes over in front of it.</summary>
public sealed class EffectAnimation : Component
{
    /// <summary>The order, in the layer of the pieces, of light that covers them until they rise.</summary>
    public const int Order = 150;

    const int Rise = 200;

    readonly Dictionary<Area, View> _risen = [];

    protected override void OnWake()
    {
        if (Get<Area>() is not { } area)
            return;
        area.Entered += Enter;
        area.Exited += Leave;
    }

    void Enter(Area other)
    {
        if (other.Get<IRisesInEffects>()?.HighLightObj is not { } view || !_risen.TryAdd(other, view))
            return;
        view.Order += Rise;
    }

    /// <summary>Only what rose sinks again, whatever became of the piece meanwhile.</summary>
    void Leave(Area other)
    {
        if (other.Get<Qv_Jewel>() is { } jewel)
            jewel.Object.LocalPosition = jewel.Object.LocalPosition with { Z = 0 };
        // A piece that was used anew meanwhile has sunk already.
        if (_risen.Remove(other, out var view) && view.Order >= Rise)
            view.Order -= Rise;
    }
}
