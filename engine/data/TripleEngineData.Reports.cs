namespace VoZurovaRevevo.Triple;

/// <content>Reports to the makers of the game. Nobody receives them yet.</content>
public sealed partial class TripleEngineData
{
    public IEnumerator<Wait> SendUserDataToWeb(UserData data, bool oldUpdate)
    {
        yield break;
    }

    /// <summary>Reports a step of a new player's way.</summary>
    public void SendUserGuideInfoToWeb(GameEnum.GuideEvents id, bool isNextLevel)
    {
    }
}
