/// <summary>Shows a move: its pieces stir and shine. The turn loop wakes it when the player has waited, and puts it to sleep at the next swap.</summary>
public sealed class HintHand : Component
{
    const float ShowTime = 2.5f;

    Match HintCache = new();

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_HINTHAND_SHOWHINT, EventProcess);

    protected override void OnDisabled()
    {
        foreach (var piece in HintCache.Pieces)
            if (piece is { IsActive: true })
                piece.HideTipes();
        HintCache = new Match();
    }

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(EventNames.EVENT_HINTHAND_SHOWHINT, EventProcess);

    void EventProcess(string cmd, object? move)
    {
        if (move is Match match)
            ShowHint(match);
        else
            Payloads.Unread(cmd, move);
    }

    /// <summary>The piece to move and those it will match with stir; the one that makes room for it stays still.</summary>
    void ShowHint(Match move)
    {
        HintCache = move;
        for (var i = 0; i < move.length; i++)
            if ((i != 1 || move.length == 2) && move.jewels![i] is { IsActive: true } piece)
                piece.SetJewelTipsAni();
        After(ShowTime, () => Object.Active = false);
    }
}
