namespace ZintaroTools;

/// <summary>The screens of a tall level.</summary>
public sealed class MulDisplayView : Component
{
    public void SetInfo(int row, List<MulDisplayInfo>? levelDisplayInfo)
    {
    }
}
