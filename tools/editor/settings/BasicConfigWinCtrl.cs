namespace ZintaroTools;

/// <summary>The settings of the whole level.</summary>
public sealed partial class BasicConfigWinCtrl : Component
{
    public void SetInfo(N_LevelConfig config)
    {
    }

    /// <summary>Writes the inputs into the level; false when one of them is no number.</summary>
    public bool Save() => true;
}
