/// <content>Shows coins that a chest or a gift has granted while the window is open.</content>
public sealed partial class LevelEndWindow
{
    const int FlyingCoins = 5, CoinSteps = 5;
    const float BetweenCoins = 0.1f, CoinRest = 0.5f, CoinFlightTime = 0.5f;

    /// <summary>Seconds from the arrival of the last coin until the balance begins to count.</summary>
    public float CoinShowTime { get; set; } = 1.5f;

    /// <summary>Seconds between its steps.</summary>
    public float CoinNumberAddTime { get; set; } = 0.1f;

    public Template? GoldFlyEffectPrefab { get; private set; }

    /// <param name="from">A place in the world, above which the coins appear.</param>
    public void ShowGoldFlyEffect(Vector3 from)
    {
        _coinCounter.Active = true;
        for (var number = 0; number < FlyingCoins; number++)
            StartRoutine(FlyCoin(from, number));
    }

    IEnumerator<Wait> FlyCoin(Vector3 from, int number)
    {
        yield return Wait.Seconds(number * BetweenCoins);
        var coin = SceneObject.From(GoldFlyEffectPrefab, Object)!;
        coin.Position = from + new Vector3(World.Sparkle.Range(0f, 1f), World.Sparkle.Range(3f, 4f), 0);
        yield return Wait.Seconds(CoinRest);
        yield return Wait.End(coin.MoveTo(GoldIcon.Position, CoinFlightTime).Ease(Ease.Linear));
        coin.Destroy();
        if (number < FlyingCoins - 1)
            yield break;

        GoldIcon.Get<ClipPlayer>()!.Play("Icon");
        EventSystem.Instance.PlaySound("UI_CoinAdd");
        yield return Wait.Run(CountCoins());
    }

    IEnumerator<Wait> CountCoins()
    {
        yield return Wait.Seconds(CoinShowTime);
        var shown = int.Parse(GoldText.Text);
        var step = (Player.playerCoin - shown) / CoinSteps;
        for (var i = 0; i < CoinSteps; i++)
        {
            shown = Math.Min(shown + Math.Max(0, step), Player.playerCoin);
            GoldText.Text = $"{shown}";
            yield return Wait.Seconds(CoinNumberAddTime);
        }

        GoldText.Text = $"{Player.playerCoin}";
    }
}
