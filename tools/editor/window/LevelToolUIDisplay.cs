namespace ZintaroTools;

/// <summary>The editor's main window.</summary>
public sealed partial class LevelToolUIDisplay : Component
{
    public BasicConfigWinCtrl? _basicConfigWinCtrl => World.Scenes.FindAny<BasicConfigWinCtrl>();

    public bool _saved { get; private set; } = true;

    public void RefreshLevel(int id, N_LevelConfig levConfig) => _basicConfigWinCtrl?.SetInfo(levConfig);

    public void ShowMulDisplayView(bool show)
    {
    }

    public void ChangeSaveState(bool save) => _saved = save;
}
