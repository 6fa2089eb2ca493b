namespace VoZurovaRevevo.Core;

/// <summary>Mails a file while the game goes on; in a later step the caller hears what went wrong, or null.</summary>
public static class SendEmail
{
    /// <summary>Sends from the build's own account.</summary>
    public static void Send(string subject, string localPath, string? toEmailAddress, Action<Exception?> done) =>
        SendByAccount(subject, localPath, BuildSettings.Instance.MailAccount, BuildSettings.Instance.MailPassword, toEmailAddress, done);

    public static void SendByAccount(
        string subject, string localPath, string? fromEmailAddress, string? password, string? toEmailAddress, Action<Exception?> done)
    {
        var world = World.Current;
        if (world.Find<IMailServer>() is not { } server || fromEmailAddress is null || password is null || toEmailAddress is null)
        {
            done(new InvalidOperationException("Mail is not configured in this build."));
            return;
        }

        var mail = new Mail(subject, localPath, fromEmailAddress, password, toEmailAddress);
        world.Threads.Run(() =>
        {
            server.Send(mail);
            return mail;
        }, _ => done(null), done);
    }
}
