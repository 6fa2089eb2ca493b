using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Counts jewels and eggs for the targets at once, without a flight.</summary>
public sealed class PlainTargets : Component
{
    static readonly string[] Heard = [EventNames.EVENT_JEWEL_COLLECT, EventNames.EVENT_ON_BANANA_DROP];

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(Heard, Count);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(Heard, Count);

    static void Count(string cmd, object? p)
    {
        var target = JewelCollected.Read(p) is { } collected ? GameEnumFunc.strToTargetType(collected.key) : TargetType.Dragon;
        GameManager.current?.level.GetLevelTargetInfo(target)?.UpdateCurrentNum(1);
    }
}
