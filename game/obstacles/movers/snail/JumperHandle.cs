namespace VoZurovaRevevo.Triple;

/// <summary>Lets the snails take the steps that hits have earned them.</summary>
public sealed class JumperHandle : Singleton<JumperHandle>
{
    /// <summary>The snails that have a line and are not yet home.</summary>
    public List<EleJumper> jumperList { get; } = [];

    public bool NeedJump() => jumperList.Exists(static snail => snail.GetMoveCount() > 0);

    public bool NeedProcessJump() => NeedJump();

    public bool IsJumping() => jumperList.Exists(static snail => snail.busing);

    public void StartProcessJumper()
    {
        foreach (var snail in jumperList)
            if (snail.GetMoveCount() > 0)
                snail.MoveNext();
    }

    public void DelJumper(EleJumper jumper) => jumperList.Remove(jumper);
}
