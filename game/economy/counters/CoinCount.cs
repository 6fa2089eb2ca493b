/// <summary>Lets a label follow the player's coins.</summary>
static class CoinCount
{
    const int Steps = 10;

    /// <summary>Counts up from the number that it shows. Fewer coins show at once.</summary>
    public static IEnumerator<Wait> Up(Label label)
    {
        var player = TripleEngineData.instance;
        var (shown, real) = (int.Parse(label.Text), player.playerCoin);
        var stride = Math.Max(0, real - shown) / Steps;
        for (var step = 0; step < Steps; step++)
        {
            shown = Math.Min(shown + stride, real);
            label.Text = $"{shown}";
            yield return Wait.Frame;
        }

        // Read again: the coins may have changed meanwhile.
        label.Text = $"{player.playerCoin}";
    }
}
