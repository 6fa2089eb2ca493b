namespace VoZurovaRevevo.Triple;

/// <summary>Lets the snails take the steps that hits have earned them. No board has any yet.</summary>
public sealed class JumperHandle : Singleton<JumperHandle>
{
    public bool NeedJump() => false;

    public bool IsJumping() => false;

    public void StartProcessJumper()
    {
    }

    public List<EleJumper> jumperList { get; } = [];
}
