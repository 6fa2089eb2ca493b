using System.Numerics;

namespace VoZurovaRevevo.Core;

/// <summary>Shows testers the last lines of the log in the right half of the screen.</summary>
public sealed class LogDisplay : Component
{
    const int LastLines = 100;
    const int InFront = 1000;
    const float TextSize = 28;

    static readonly Color Shade = Color.Black.WithAlpha(0.7f);

    Label _switch = null!;
    ListView _lines = null!;

    /// <summary>Whether the lines are shown, and not only the buttons.</summary>
    public bool show { get; set; }

    int First => Math.Max(0, LogUtil.Instance.logs.Count - LastLines);

    protected override void OnWake()
    {
        Object.GetOrAdd<Canvas>().Order = InFront;
        _switch = AddButton(0, () => show = !show);
        AddButton(1, () => LogUtil.Instance.SaveToFile("log")).Text = "SaveToFile";

        var list = new SceneObject("lines", Object);
        list.Add<Image>().Color = Shade;
        _lines = list.Add<ListView>();
        (_lines.RowHeight, _lines.Gap) = (TextSize * 1.3f, 0);
        _lines.Make = MakeLine;
        _lines.Show = (row, index) => row.Get<Label>()!.Text = LogUtil.Instance.logs[First + index];
        var frame = list.Get<Frame>()!.Fill(top: 150);
        frame.AnchorLow = Anchor.Bottom;
    }

    protected override void OnStep()
    {
        _switch.Text = show ? "DISABLE" : "ENABLE";
        _lines.Object.Active = show;
        if (!show)
            return;
        _lines.Count = LogUtil.Instance.logs.Count - First;
        _lines.ShowAgain();
    }

    Label AddButton(int place, Action clicked)
    {
        var button = new SceneObject("button", Object);
        button.Add<Image>().Color = Shade;
        button.Add<Button>().Clicked += clicked;
        button.Get<Frame>()!.Hold(Anchor.TopLeft, new Vector2(200, 70), new Vector2(540 + 210 * place, -60));
        var text = new SceneObject("text", button).Add<Label>();
        text.Size = TextSize;
        text.Frame.Fill();
        return text;
    }

    static void MakeLine(SceneObject row)
    {
        var line = row.Add<Label>();
        (line.Size, line.Align, line.Wraps, line.ShrinksTo) = (TextSize, Anchor.Left, false, 1);
    }
}
