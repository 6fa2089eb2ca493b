using static VoZurovaRevevo.Core.EventNames;

/// <summary>Counts the crowns of a won loop level as the clips of the map's icon let them arrive.</summary>
public sealed class CrowFlyControl : Component, IHearClips
{
    /// <param name="num">1 for the last crown.</param>
    public void ShowStarPic(int num)
    {
        var loopLevels = ActivityData.Instance.loopLevelData;
        if (loopLevels.passLevelAddCrownNum < 1)
            return;
        loopLevels.passLevelAddCrownNum--;
        EventSystem.Instance.PushSynchronizationEvent(EVENT_UPDATE_CONTENT, switchType.loopLevel, false);
        if (num == 1 && loopLevels.GetAwards().Count > 0)
            EventSystem.Instance.PushSynchronizationEvent(EVENT_ACTIVITY_PLAYCHANGE, switchType.loopLevel);
    }

    public void ChangeToChest() => EventSystem.Instance.PushSynchronizationEvent(EVENT_UPDATE_CONTENT, switchType.loopLevel, true);

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(ShowStarPic))
            ShowStarPic(int.Parse(argument));
        else if (name == nameof(ChangeToChest))
            ChangeToChest();
    }
}
