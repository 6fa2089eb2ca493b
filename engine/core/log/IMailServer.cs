namespace VoZurovaRevevo.Core;

/// <summary>Takes mails. It is called from other threads, returns when it has the mail, and throws when it does not take it.</summary>
public interface IMailServer
{
    void Send(Mail mail);
}
