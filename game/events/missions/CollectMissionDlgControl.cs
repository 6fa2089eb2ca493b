/// <summary>The window of a collection mission. It has no template yet.</summary>
public sealed class CollectMissionDlgControl : Component
{
    public GameEnum.switchType Mission { get; private set; }

    public void Init(GameEnum.switchType type) => Mission = type;
}
