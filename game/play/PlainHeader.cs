using System.Numerics;
using static VoZurovaRevevo.GameEnum;

/// <summary>Shows moves and targets above the board, and leads on when a level has ended. The header and the windows around a level take its place.</summary>
public sealed class PlainHeader : Component
{
    /// <summary>At first the targets stand large in the middle, until the board appears.</summary>
    const float IntroTime = 1.1f, ToPlaceTime = 0.35f, TitleLeavesTime = 0.2f, IntroScale = 1.7f;

    const float GreetingTime = 1.2f, GreetingHeight = 620;

    readonly List<(LevelTargetInfo Target, LocalizationText Number)> _targets = [];
    LocalizationText _moves = null!;
    bool _leaves;

    protected override void OnStart()
    {
        var paper = Layout.PictureOn(Object, "panel");
        paper.Frame.Hold(Anchor.Top, new Vector2(820, 190), new Vector2(60, -36));
        var badge = Layout.PictureOn(paper.Object, "button_round");
        badge.Frame.Hold(Anchor.Left, new Vector2(216), new Vector2(-152, -8));
        _moves = Layout.TextOn(badge.Object, "", 96, Lettering.Rimmed(Color.Hex("#16226E")) with { Bottom = Color.Hex("#FFE9A8") });
        _moves.Frame.Fill(bottom: 10);

        var row = new SceneObject("targets", Object).Add<Row>();
        row.Gap = 34;
        row.Object.GetOrAdd<Frame>().Hold(Anchor.Top, Vector2.Zero, new Vector2(100, -128));
        var layout = new Layout(row.Object, width: 300);
        foreach (var wanted in GameManager.current?.level.levConfig?.targetList ?? [])
            if (QvMapData.Instance.targetInfoDict.GetValueOrDefault(wanted.targetType) is { } target && N_ItemConfigs.Instance.GetItemConfig(wanted.targetId) is { } item)
                _targets.Add((target, layout.Item(item.icon, target.GetLastNum().ToString())));
        StartRoutine(ShowTargets(row.Object));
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
        var title = Layout.TextOn(Object, string.Format(Localization.Get("IDS_COMMON_LEVELENDWINDOW_WIN_1"), QvGameData.CurrentLevel), 110, Lettering.Rimmed(Color.Hex("#251467")));
        title.Frame.Hold(Anchor.Center, new Vector2(900, 160), new Vector2(0, 260));
        title.Object.LocalScale = Vector2.Zero;
        title.Object.ScaleTo(1, 0.3f).Ease(Ease.OutBack);

        var place = targets.LocalPosition;
        targets.LocalPosition = Vector3.Zero;
        targets.LocalScale = Vector2.Zero;
        targets.ScaleTo(IntroScale, 0.35f).Ease(Ease.OutBack);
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
