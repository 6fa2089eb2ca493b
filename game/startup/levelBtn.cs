/// <summary>Takes the player from the start of the program to where the game goes on.</summary>
public sealed class levelBtn : Component
{
    protected override void OnStart()
    {
        var player = TripleEngineData.instance;
        if (player.LoadingOnce)
            BeginOnce(player);
        OnClickLeveWait();
    }

    void BeginOnce(TripleEngineData player)
    {
        player.LoadingOnce = false;
        if (player.firstLoading != 0 || PrefsWrap.GetInt(Configure.is_first_login) == 1)
            return;
        PrefsWrap.SetInt(Configure.is_first_login, 1);
        PrefsWrap.Save();
    }

    /// <summary>Opens the first scene: the player's newest level.</summary>
    void OnClickLeveWait()
    {
        var player = TripleEngineData.instance;
        if (player.firstLoading == 0)
            player.SaveFirstLoading(1);
        QvGameData.CurrentLevel = Math.Clamp(player.openedLevel, 1, QvMapData.Instance.maxLevel);
        Transition.LoadLevel(GameScenes.Play);
    }
}
