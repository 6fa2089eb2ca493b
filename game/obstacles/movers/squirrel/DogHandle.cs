namespace VoZurovaRevevo.Triple;

/// <summary>Lets the squirrel take the steps that acorns have earned it.</summary>
public sealed class DogHandle : Singleton<DogHandle>
{
    public EleDog? dog { get; set; }

    /// <remarks>Acorns that reach it on a hidden part of the board wait there until that is shown.</remarks>
    public bool DogNeedJump() => dog.Alive() is { complete: false, inView_mulDiaply: true } squirrel && squirrel.GetMoveCount() > 0;

    public bool IsDogJumping() => dog.Alive() is { busing: true };

    public void StartProcessDogJump() => dog.Alive()?.MoveNext();
}
