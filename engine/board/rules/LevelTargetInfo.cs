namespace VoZurovaRevevo.Triple;

/// <summary>How far a target of the level is. Lawn counts up to its number, everything else down to 0.</summary>
public sealed class LevelTargetInfo(TargetType t, int v)
{
    /// <summary>Whether the number grows.</summary>
    public bool isAdd { get; } = t == TargetType.LeavesSpread;

    public TargetType targetType { get; } = t;

    /// <summary>What the level asks for.</summary>
    public int Amount { get; } = v;

    /// <summary>The number at which the target is reached.</summary>
    public int targetNum { get; set; } = t == TargetType.LeavesSpread ? v : 0;

    public int currentNum { get; set; } = t == TargetType.LeavesSpread ? 0 : v;

    /// <summary>Whether the number was set to the goal instead of being counted there. Then it is not set again.</summary>
    public bool completed { get; set; }

    /// <summary>Counts what was collected or cleared.</summary>
    public void UpdateCurrentNum(int num)
    {
        currentNum = isAdd ? Math.Min(currentNum + num, targetNum) : Math.Max(0, currentNum - num);
        if (targetType == TargetType.MoleDiamond && IsComplete())
            EventSystem.Instance.PushEvent(EventNames.EVENT_MOLEDIAMOND_ENOUGH);
    }

    public bool IsComplete() => currentNum == targetNum;

    /// <summary>How many are still missing.</summary>
    public int GetLastNum() => Math.Abs(currentNum - targetNum);
}
