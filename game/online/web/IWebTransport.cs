/// <summary>Takes a request to a server, and brings its answer back.</summary>
public interface IWebTransport
{
    /// <summary>A routine that calls <paramref name="answered"/> once, in a later step, whatever becomes of the request.</summary>
    IEnumerator<Wait> Post(WebPost post, Action<WebAnswer> answered);
}
