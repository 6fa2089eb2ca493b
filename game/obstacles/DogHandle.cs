namespace VoZurovaRevevo.Triple;

/// <summary>Lets the squirrel take the steps that acorns have earned it. No board has one yet.</summary>
public sealed class DogHandle : Singleton<DogHandle>
{
    public bool DogNeedJump() => false;

    public bool IsDogJumping() => false;

    public void StartProcessDogJump()
    {
    }

    public EleDog? dog { get; set; }
}
