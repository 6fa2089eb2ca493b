/// <summary>Opens the offer of more moves when the turn loop asks for it, and tells the loop when the player has decided.</summary>
public sealed class PopDlgManager : Component
{
    const int Board = 9;

    static readonly string[] _eventList = [EventNames.EVENT_OPEN_OUTOFMOVE_DLG];

    /// <summary>Seconds for which the player sees the board before the offer covers it.</summary>
    public float outOfMoveDelay { get; set; } = 0.6f;

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(_eventList, EventProcess);

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(_eventList, EventProcess);

    void EventProcess(string cmd, object? p)
    {
        if (p is Action decided)
            StartRoutine(Offer(decided));
        else
            Payloads.Unread(cmd, p);
    }

    IEnumerator<Wait> Offer(Action decided)
    {
        yield return Wait.Seconds(outOfMoveDelay);
        yield return Wait.EndOfFrame;

        var key = TripleEngineData.instance.isTowerLevel ? TowerLevelFailed.Key : LoadingBoard.Key;
        var window = PopupCreate.Instance.OpenPopup(EngineAssetManager.Instance.GetTemplate(key), openMust: true);
        window?.Get<LoadingBoard>()?.SetBoard(Board);
        // Without a window nobody would end the pause.
        if (window is null)
            QvMapData.Instance.gameMode = GameModes.OutOfMoves;

        yield return Wait.Until(() =>
            window.Alive() is null && GameManagerSplit.current?.shopWinObject is null && QvMapData.Instance.gameMode != GameModes.Paused);
        decided();
    }
}
