namespace VoZurovaRevevo.Core;

/// <summary>Keeps all lines of the log, and sends them to the developers when a tester asks for it.</summary>
public sealed class LogUtil : MonoSingleton<LogUtil>
{
    const string Subject = "日志";

    readonly List<string> _logs = [];
    int _lastSendCount;
    bool _isSending;

    public IReadOnlyList<string> logs => _logs;

    /// <summary>Whether a line came since the last mail, and no mail is on its way.</summary>
    public bool HasNews => !_isSending && _logs.Count != _lastSendCount;

    public void StartLog()
    {
        World.Log.Written -= MyLogCallback;
        World.Log.Written += MyLogCallback;
    }

    public void MyLogCallback(LogLine line)
    {
        _logs.Add($"[{line.Level}]{line.Text}");
        if (line.Level != LogLevel.Log)
            _logs.Add($"[{line.Level}]{line.Stack}");
    }

    public string GetLogFileName() => EngineCommonFun.NowDateTimeToString().Replace('/', '_').Replace(' ', '_').Replace(':', '_');

    /// <summary>Writes all lines to a file of that name in the player's folder, and gives its path.</summary>
    public string SaveToFile(string s)
    {
        var path = $"{World.Files.DataFolder}/{s}.txt";
        FileIO.SaveToFile(path, _logs);
        return path;
    }

    /// <summary>Mails the log from the build's account to itself, and tells <paramref name="done"/> what went wrong, or null.</summary>
    public void Send(Action<Exception?>? done = null) =>
        Send((file, sent) => SendEmail.Send(Subject, file, BuildSettings.Instance.MailAccount, sent), done);

    public void Send(string fromEmail, string password, string toEmail, Action<Exception?>? done = null) =>
        Send((file, sent) => SendEmail.SendByAccount(Subject, file, fromEmail, password, toEmail, sent), done);

    protected override void OnDestroyed() => World.Log.Written -= MyLogCallback;

    /// <summary>Sends nothing without <see cref="HasNews"/>.</summary>
    void Send(Action<string, Action<Exception?>> mail, Action<Exception?>? done)
    {
        if (!HasNews)
            return;

        var count = _logs.Count;
        var file = SaveToFile(GetLogFileName());
        if (!File.Exists(file))
        {
            done?.Invoke(new IOException($"{file} was not written."));
            return;
        }

        _isSending = true;
        mail(file, fault =>
        {
            _isSending = false;
            if (fault is null)
                _lastSendCount = count;
            done?.Invoke(fault);
        });
    }
}
