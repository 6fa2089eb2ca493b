namespace ZintaroTools;

/// <summary>Shows the level that is edited.</summary>
public sealed partial class Tool_GameDisplay : Component
{
    public void Init(LevelAsset levelAsset)
    {
    }

    public void Create(int id, N_LevelConfig config)
    {
    }

    public void UpdateByInView(int bottom, int top)
    {
    }
}
