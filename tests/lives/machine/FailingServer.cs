namespace Zintaro.Lives;

/// <summary>A server in trouble: it answers late, with an error, with nonsense, or not at all.</summary>
sealed class FailingServer(Dice dice) : IWebTransport
{
    static readonly WebAnswer[] Failures =
        [WebAnswer.None, new(503), new(WebAnswer.Ok, "<html>"), new(WebAnswer.Ok, "{}"), new(WebAnswer.Ok, """{"status":1005}""")];

    public IEnumerator<Wait> Post(WebPost post, Action<WebAnswer> answered)
    {
        yield return Wait.Seconds((float)dice.Between(0.05, 8));
        if (dice.Chance(0.4))
            yield return Wait.Run(Responder.Instance.Post(post, answered));
        else
            answered(dice.OneOf(Failures));
    }
}
