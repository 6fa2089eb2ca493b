/// <summary>A player as the cloud knows them.</summary>
public sealed record User(string userid, string username, string email = "")
{
    public string ToJson() => JsonText.Write(
        new OrderedDictionary<string, string> { [nameof(userid)] = userid, [nameof(username)] = username, [nameof(email)] = email });
}
