using static VoZurovaRevevo.Client.Qv_GetInfoFromS2C;

namespace VoZurovaRevevo.Client;

/// <content>The guest login. Only one is under way at a time: two at a first start could make two accounts.</content>
public sealed partial class Qv_Client
{
    /// <summary>Who waits for the login that is under way, and is told whether it succeeded.</summary>
    readonly List<Action<bool>> _waitingForLogin = [];

    public delegate void LoginSucCallBack();

    public void LoginServer() => GuestLogin(SendInfoToServerWhenLogin);

    public void GuestLogin(LoginSucCallBack? sucCallback) => LogIn(isIn =>
    {
        if (isIn)
            sucCallback?.Invoke();
    });

    public void SendInfoToServerWhenLogin()
    {
        SendPlyaerInfoToServer();
        LoginGameSuccessCallback();
    }

    public void LoginGameSuccessCallback() => QvMapDataDelegate.Instance.LoginGameSuccessCallback();

    /// <summary>Keeps what a login has brought. Without a token that fits into a header it has failed, and nothing is kept.</summary>
    static bool TakeLogin(Dictionary<string, object?> answer)
    {
        if (answer.Text("token") is not { Length: > 0 } token || token.AsSpan().ContainsAnyExceptInRange(' ', '~'))
            return false;

        Account.token = token;
        if (answer.Int("guestid") is { } guest)
            Account.guestID = guest;
        var server = Qv_ServerGameData.Instance;
        if (answer.Time("time") is { } now)
            server.serverTime = now;
        int[] version = [];
        if (GetIntArray("version", answer, ref version) && version.Length == 3)
            server.serverVersion = version;
        server.crownRankingStartTime = answer.Time("crown_starttime") ?? server.crownRankingStartTime;
        server.crownRankingEndTime = answer.Time("crown_endtime") ?? server.crownRankingEndTime;
        return true;
    }

    void LogIn(Action<bool> done)
    {
        _waitingForLogin.Add(done);
        if (_waitingForLogin.Count > 1)
            return;
        var (call, version) = (ServerCall.GuestLogin, PlatformFunc.version2str(PlatformFunc.GetAppVersion()));
        Send(call.Name, call.Arguments(Account.deviceID, Account.guestID, version), HearLogin, withToken: false);
    }

    void HearLogin(long code, Dictionary<string, object?>? result)
    {
        var isIn = code == WebAnswer.Ok && result is not null && TakeLogin(result);
        var waiting = _waitingForLogin.ToArray();
        _waitingForLogin.Clear();
        foreach (var done in waiting)
            World.Guarded(() => done(isIn), nameof(Qv_Client));
    }
}
