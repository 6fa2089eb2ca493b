/// <summary>Knows which live events are open.</summary>
public sealed class SwitchRuntimeMan
{
    public bool IsOpen(GameEnum.switchType type) => false;
}
