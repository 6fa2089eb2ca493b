/// <summary>The window of the lucky wheel.</summary>
public sealed class FortuneWheelManager : Component
{
    /// <summary>The level whose badge opened the wheel; 0 when none did.</summary>
    public int awardLevelId { get; set; }

    /// <summary>That badge.</summary>
    public SceneObject? awardLevelEffect { get; set; }

    /// <summary>Notes that the level's spin is used, and takes its badge away. It is part of the mark of a spin's award.</summary>
    public void MarkLevelAward()
    {
        if (awardLevelId > 0)
            TripleEngineData.instance.SaveLevelAwardStatistics(awardLevelId);
        awardLevelEffect.Alive()?.Destroy();
        (awardLevelId, awardLevelEffect) = (0, null);
    }

    /// <summary>The video for a spin has been watched.</summary>
    public void AdMobVideoBack()
    {
    }
}
