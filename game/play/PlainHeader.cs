using System.Numerics;
using static VoZurovaRevevo.GameEnum;

/// <summary>Shows moves and targets above the board, and leads on when a level has ended. The header and the windows around a level take its place.</summary>
public sealed class PlainHeader : Component
{
    /// <summary>At first the targets stand large in the middle, until the board appears.</summary>
    const float IntroTime = 1.1f, ToPlaceTime = 0.35f, TitleLeavesTime = 0.2f, IntroScale = 1.45f;

    /// <summary>The header is as large as the screen's width allows, up to a limit.</summary>
    const float Widest = 1040, LargestScale = 1.18f;

    const float PaperScale = 0.8f, WidestIntro = 850;

    const float GreetingTime = 1.2f, GreetingHeight = 620;

    readonly List<(LevelTargetInfo Target, LocalizationText Number)> _targets = [];
    LocalizationText _moves = null!;
    bool _leaves;

    protected override void OnStart()
    {
        var header = new SceneObject("header", Object);
        header.Add<Frame>().Hold(Anchor.Top, Vector2.Zero);
        var paper = Layout.PictureOn(header, "panel");
        paper.Scale = PaperScale;
        AddBadge(paper.Object);
        var targets = AddTargets(header);

        // The badge covers the paper's left end and sticks out there: the whole stands in the middle, and the targets in what is free.
        var width = targets.Size.X + 222;
        paper.Frame.Hold(Anchor.Top, new Vector2(width, 194), new Vector2(47, -35));
        targets.Hold(Anchor.Top, targets.Size, new Vector2(96, -68));
        header.LocalScale = new Vector2(MathF.Min(LargestScale, Widest / (width + 94)));
        StartRoutine(ShowTargets(targets.Object));
    }

    void AddBadge(SceneObject paper)
    {
        var badge = Layout.PictureOn(paper, "button_round");
        badge.Frame.Hold(Anchor.Left, new Vector2(244), new Vector2(-107, -20));
        var lettering = Lettering.Rimmed(Palette.BlueRim);
        _moves = Layout.TextOn(badge.Object, "", 92, lettering with { Bottom = Palette.PaleGold, Spacing = 0 });
        _moves.Frame.Hold(Anchor.Center, new Vector2(150, 120), new Vector2(0, 19));
        var name = Layout.TextOn(badge.Object, "IDS_MOVES", 26, lettering with { RimWidth = 0.13f });
        name.Wraps = false;
        name.Frame.Hold(Anchor.Center, new Vector2(104, 40), new Vector2(0, -47));
    }

    Frame AddTargets(SceneObject header)
    {
        var row = new SceneObject("targets", header).Add<Row>();
        row.Gap = 30;
        var layout = new Layout(row.Object, width: 300);
        foreach (var wanted in GameManager.current?.level.levConfig?.targetList ?? [])
            if (QvMapData.Instance.targetInfoDict.GetValueOrDefault(wanted.targetType) is { } target && N_ItemConfigs.Instance.GetItemConfig(wanted.targetId) is { } item)
                _targets.Add((target, layout.Item(item.icon, target.GetLastNum().ToString())));
        row.Settle();

        // A number that changes its width leaves all else in its place.
        foreach (var (_, number) in _targets)
            (number.Hugs, number.Wraps, number.ShrinksTo, number.Align) = (false, false, 1, Anchor.Left);
        return row.Object.GetOrAdd<Frame>();
    }

    protected override void OnStep()
    {
        Show(_moves, QvMapData.Instance.moveCount);
        foreach (var (target, number) in _targets)
            Show(number, target.GetLastNum());
        if (!_leaves && World.Scenes.FindAny<Referee>()?.Result is { } result)
        {
            _leaves = true;
            StartRoutine(GoOn(result == levelResult.suc));
        }
    }

    static void Show(LocalizationText label, int number)
    {
        var text = number.ToString();
        if (label.Text == text)
            return;
        label.Text = text;
        label.Object.StopTweens();
        label.Object.LocalScale = new Vector2(1.3f);
        label.Object.ScaleTo(1, 0.25f);
    }

    IEnumerator<Wait> ShowTargets(SceneObject targets)
    {
        var title = Layout.TextOn(Object, string.Format(Localization.Get("IDS_COMMON_LEVELENDWINDOW_WIN_1"), QvGameData.CurrentLevel), 110, Letterings.OnDark);
        title.Frame.Hold(Anchor.Center, new Vector2(900, 160), new Vector2(0, 260));
        title.Object.LocalScale = Vector2.Zero;
        title.Object.ScaleTo(1, 0.3f).Ease(Ease.OutBack);

        var place = targets.LocalPosition;
        targets.Position = Object.Position;
        targets.LocalScale = Vector2.Zero;
        targets.ScaleTo(MathF.Min(IntroScale, WidestIntro / targets.GetOrAdd<Frame>().Size.X), 0.35f).Ease(Ease.OutBack);
        yield return Wait.Seconds(IntroTime - TitleLeavesTime);
        title.Object.ScaleTo(0, TitleLeavesTime).Ease(Ease.InBack);
        yield return Wait.Seconds(TitleLeavesTime);
        targets.ScaleTo(1, ToPlaceTime).Ease(Ease.InOutCubic);
        targets.MoveLocalTo(place, ToPlaceTime).Ease(Ease.InOutCubic);
    }

    IEnumerator<Wait> GoOn(bool isWon)
    {
        var greeting = Layout.PictureOn(Object, isWon ? "hero_happy" : "hero_sad");
        greeting.KeepsShape = true;
        greeting.Frame.Hold(Anchor.Center, new Vector2(GreetingHeight));
        greeting.Object.LocalScale = Vector2.Zero;
        greeting.Object.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
        if (isWon)
            OpenNext();
        yield return Wait.Seconds(GreetingTime);
        greeting.Object.ScaleTo(0, 0.2f).Ease(Ease.InBack);
        yield return Wait.Seconds(0.2f);
        World.Scenes.Open(GameScenes.Play);
    }

    static void OpenNext()
    {
        var next = Math.Min(QvGameData.CurrentLevel + 1, QvMapData.Instance.maxLevel);
        if (next > TripleEngineData.instance.openedLevel)
            TripleEngineData.instance.SaveOpendedLevel(next);
        QvGameData.CurrentLevel = next;
    }
}
