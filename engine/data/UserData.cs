namespace VoZurovaRevevo.Triple;

/// <summary>A report of what the player did. Each kind adds fields of its own.</summary>
public class UserData
{
    public string message { get; set; } = "";
    public string version { get; set; } = "";
    public string level { get; set; } = "";
    public string type { get; set; } = "";
    public string id { get; set; } = "";
    public string platform { get; set; } = "";
}
