/// <summary>Takes a record to the log server, as a form with the one field "json".</summary>
static class RecordPost
{
    const string Form = "application/x-www-form-urlencoded";

    /// <summary>Only the status of the answer counts.</summary>
    public static IEnumerator<Wait> Send(string address, string json, Action<bool> arrived) => HttpTransport.Instance.Post(
        new WebPost(address, $"json={Uri.EscapeDataString(json)}") { Headers = { [WebPost.ContentType] = Form } },
        answer => arrived(!answer.IsFailure));
}
