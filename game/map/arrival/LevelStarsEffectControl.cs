/// <summary>The stars of a win on their way: large ones land on the level's button, small ones fly from there to their counter.</summary>
public sealed partial class LevelStarsEffectControl : Component, IHearClips
{
    public LevelStarsFlyControl Star1 { get; private set; } = null!;
    public LevelStarsFlyControl Star2 { get; private set; } = null!;
    public LevelStarsFlyControl Star3 { get; private set; } = null!;
    public ClipPlayer starShowAni { get; private set; } = null!;

    public ClipPlayer anim1 => Star1.Clips;
    public ClipPlayer anim2 => Star2.Clips;
    public ClipPlayer anim3 => Star3.Clips;

    public float StarFlyTime1 { get; set; } = 1;
    public float StarFlyTime2 { get; set; } = 1;
    public float StarFlyTime3 { get; set; } = 1;
    public float StarFlyWaitTime1 { get; set; } = 0.5f;
    public float StarFlyWaitTime2 { get; set; } = 0.5f;
    public float StarFlyWaitTime3 { get; set; } = 0.5f;
    public float StarFlyToBtnTime { get; set; } = 1;

    /// <summary>How many stars there are.</summary>
    public int StarLevel { get; private set; } = 3;

    /// <summary>Shows the stars; the clip goes on with <see cref="StarsFlyToBtn"/>.</summary>
    public void PlayAni(int starLev)
    {
        StarLevel = starLev;
        starShowAni.Play(starLev is 1 or 2 ? $"LevelStarsEffect{starLev}" : "LevelStarsEffect");
    }

    /// <summary>Sends the stars to their counter, one after the other.</summary>
    public void PlayAniFly(int starLev)
    {
        StarLevel = starLev;
        if (starLev is >= 1 and <= 3)
            starShowAni.Play(starLev == 3 ? "LevelStarsEffectFlyToBox" : $"LevelStarsEffectFlyToBox{starLev}");
        else
            Object.Destroy();
    }

    public void StarsFlyToBtn() => StartRoutine(LandOnLevel());

    public void StarToBox1() => FlyToCounter(Star1, number: 1);

    public void StarToBox2() => FlyToCounter(Star2, number: 2);

    public void StarToBox3() => FlyToCounter(Star3, number: 3);

    public IEnumerator<Wait> DestroyWin(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        Object.Destroy();
    }

    void IHearClips.OnClipCall(string name, string argument)
    {
        Action? call = name switch
        {
            nameof(StarsFlyToBtn) => StarsFlyToBtn,
            nameof(StarToBox1) => StarToBox1,
            nameof(StarToBox2) => StarToBox2,
            nameof(StarToBox3) => StarToBox3,
            _ => null,
        };
        call?.Invoke();
    }

    static Wait Land(ClipPlayer star, Image slot, string clip, float seconds, float pause)
    {
        star.Object.MoveTo(slot.Position.AsVector2(), seconds).Ease(Ease.InBack);
        star.Play(clip);
        return Wait.Seconds(seconds + pause);
    }

    IEnumerator<Wait> LandOnLevel()
    {
        const float pause = 0.2f;
        yield return Wait.Seconds(pause);
        if (StarLevel >= 1 && MapScene.instance is { } map && map.PassedButton?.Get<UILevel>() is { } button)
        {
            // A single star is the one in the middle.
            yield return StarLevel == 1
                ? Land(anim2, button.star1, "LevelStarsFly4", StarFlyTime2, pause: 0)
                : Land(anim1, button.star1, "LevelStarsFly1", StarFlyTime1, StarFlyWaitTime1);
            map.ShowStarFlyToBtnAnim(StarLevel, flyFromPerson: false);
            if (StarLevel >= 2)
                yield return Land(anim2, button.star2, "LevelStarsFly2", StarFlyTime2, StarLevel == 2 ? 0 : StarFlyWaitTime2);
            if (StarLevel >= 3)
                yield return Land(anim3, button.star3, "LevelStarsFly3", StarFlyTime3, StarFlyWaitTime3);
        }

        yield return Wait.Frame;
        Object.Destroy();
    }

    void FlyToCounter(LevelStarsFlyControl star, int number)
    {
        const float lingers = 0.5f;
        var counter = MapScene.instance?.StarAdd ?? star.Object;
        star.FlyAni();
        star.Object.MoveTo(counter.Position.AsVector2(), StarFlyToBtnTime).Then(() =>
        {
            star.FlyToEndPlay();
            EventSystem.Instance.PlaySound("UI_Operate_SUC");
            if (number == StarLevel)
                StartRoutine(DestroyWin(lingers));
        });
    }
}
