/// <summary>Stands for a service that is turned off: every request fails, a step later.</summary>
public sealed class NoTransport : IWebTransport
{
    public IEnumerator<Wait> Post(WebPost post, Action<WebAnswer> answered)
    {
        yield return Wait.Frame;
        answered(WebAnswer.None);
    }
}
