using MailKit.Net.Smtp;
using MailKit.Security;
using MimeKit;

namespace VoZurovaRevevo.Core;

/// <summary>A mail server in the network. Without encryption it gets neither the password nor the mail.</summary>
public sealed class SmtpMailServer(string host, int port = SmtpMailServer.UsualPort) : IMailServer
{
    public const int UsualPort = 25;

    const string Body = "见附件";

    public void Send(Mail mail)
    {
        var content = new BodyBuilder { TextBody = Body };
        content.Attachments.Add(mail.File);
        var message = new MimeMessage([MailboxAddress.Parse(mail.From)], [MailboxAddress.Parse(mail.To)], mail.Subject, content.ToMessageBody());

        using var client = new SmtpClient();
        client.Connect(host, port, SecureSocketOptions.StartTls);
        client.Authenticate(mail.From, mail.Password);
        client.Send(message);
        client.Disconnect(quit: true);
    }
}
