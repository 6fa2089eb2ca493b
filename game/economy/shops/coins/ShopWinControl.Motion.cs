/// <content>How the cards come and go.</content>
public sealed partial class ShopWinControl
{
    /// <summary>Seconds between two cards that appear.</summary>
    public const float ShowAppearWaitTime = 0.04f;

    /// <summary>Seconds from the moment that the awning rises until the window closes.</summary>
    public const float DisAppearWaitTime = 0.12f;

    const string AppearClip = "ShopWinAppear", ShowClip = "ShopWinShow", CloseClip = "ShopWinClose";

    Routine? _animation;
    bool _isLeaving;

    public ClipPlayer TitleAni { get; private set; } = null!;

    /// <summary>Takes the cards and the awning away, and then closes the window.</summary>
    public void CloseWin()
    {
        Animate(CloseClip);
        _isLeaving = true;
        foreach (var touchable in Object.GetAllBelow<Touchable>())
            touchable.Enabled = false;
    }

    void Animate(string clip)
    {
        if (_isLeaving)
            return;
        _animation?.Stop();
        _animation = StartRoutine(ShowAni(clip));
    }

    IEnumerator<Wait> ShowAni(string name)
    {
        var cards = CardsInOrder().Where(card => card.Object.Active).ToList();
        if (name == AppearClip)
        {
            foreach (var card in cards.Append(ShopItemMore))
                card.SetBgShow(false);
            yield return Wait.Frame;
        }

        foreach (var card in cards)
        {
            card.Play(name);
            if (name == AppearClip)
                yield return Wait.Seconds(ShowAppearWaitTime);
        }

        if (name != ShowClip)
            yield return Wait.Seconds(ShowAppearWaitTime);
        ShopItemMore.Play(name);
        if (name != CloseClip)
            yield break;

        TitleAni.Play("shopwin_titleClose");
        yield return Wait.Seconds(DisAppearWaitTime);
        popup.Close();
    }

    [Clips]
    static string Clips() => """
        ShopWinAppear
          visible card: 0 on
          place card: 0 1300 0, 0.2 -24 0, 0.3 0 0
        ShopWinShow
          visible card: 0 on
          place card: 0 0 0
        ShopWinClose
          place card: 0 0 0, 0.04 20 0, 0.18 -1500 0
          visible card: 0.18 off

        shopwin_titleOpen
          place: 0 0 260, 0.22 0 0
          scale heading/sign: 0 0.7, 0.22 1.08, 0.32 1
        shopwin_titleClose
          place: 0 0 0, 0.2 0 260

        shopwin/Open
          alpha shop_wall: 0 0, 0.15 1
        shopwin/Close
          alpha shop_wall: 0 1, 0.18 0
        """;
}
