using System.Numerics;
using static VoZurovaRevevo.GameEnum;

/// <summary>Shows moves and targets above the board, and leads on when a level has ended. The header and the windows around a level take its place.</summary>
public sealed class PlainHeader : Component
{
    const float GreetingTime = 1.6f;

    readonly List<(LevelTargetInfo Target, LocalizationText Number)> _targets = [];
    LocalizationText _moves = null!;
    bool _leaves;

    protected override void OnStart()
    {
        var paper = Layout.PictureOn(Object, "panel");
        paper.Frame.Hold(Anchor.Top, new Vector2(820, 190), new Vector2(60, -36));
        var row = new SceneObject("targets", paper.Object).Add<Row>();
        row.Gap = 34;
        row.Object.GetOrAdd<Frame>().Hold(Anchor.Center, Vector2.Zero, new Vector2(50, 4));
        var targets = new Layout(row.Object, 300);
        foreach (var wanted in GameManager.current!.level.levConfig!.targetList)
            if (QvMapData.Instance.targetInfoDict.GetValueOrDefault(wanted.targetType) is { } target)
                _targets.Add((target, targets.Item(N_ItemConfigs.Instance.GetItemConfig(wanted.targetId)!.icon, "")));

        var badge = Layout.PictureOn(Object, "button_round");
        badge.Frame.Hold(Anchor.TopLeft, new Vector2(216), new Vector2(32, -34));
        _moves = Layout.TextOn(badge.Object, "", 96, Lettering.Rimmed(Color.Hex("#16226E")) with { Bottom = Color.Hex("#FFE9A8") });
        _moves.Frame.Fill(bottom: 10);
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

    IEnumerator<Wait> GoOn(bool isWon)
    {
        var greeting = Layout.PictureOn(Object, isWon ? "hero_happy" : "hero_sad");
        greeting.Frame.Hold(Anchor.Center, greeting.Frame.Size);
        greeting.Object.LocalScale = Vector2.Zero;
        greeting.Object.ScaleTo(2, 0.4f).Ease(Ease.OutBack);
        var player = TripleEngineData.instance;
        if (isWon)
        {
            var next = Math.Min(QvGameData.CurrentLevel + 1, QvMapData.Instance.maxLevel);
            if (next > player.openedLevel)
                player.SaveOpendedLevel(next);
            QvGameData.CurrentLevel = next;
        }

        yield return Wait.Seconds(GreetingTime);
        World.Scenes.Open(GameScenes.Play);
    }
}
