namespace VoZurovaRevevo.Triple;

/// <content>Credits what a video was watched for. No video is offered yet.</content>
public sealed partial class GameEventProcess
{
    static void OnAdVideoComplete(string tag)
    {
    }

    static void OpenCoinGift(int coins, bool isDoubled)
    {
    }
}
