namespace Zintaro.Tests;

/// <summary>Stands for a tester before the controls of tools, without a window: reads them, and uses one by its label.</summary>
/// <remarks>It makes no step, so what a control raises on the bus is heard after the test's next one.</remarks>
sealed partial class GuiHand
{
    /// <summary>The texts and labels of one frame; a field as "label=text".</summary>
    public static List<string> Look() => Frame()._seen;

    public static List<GuiControl> Controls() => Frame()._controls;

    /// <summary>Whether any text or label holds these words.</summary>
    public static bool Sees(string words) => Look().Any(line => line.Contains(words));

    /// <summary>The title of the dialog that takes the input, or null.</summary>
    public static string? TopDialog() => Frame()._dialog;

    /// <summary>The control of that label (see <see cref="GuiControl.IsCalled"/>). Of several, the one that can be used.</summary>
    public static GuiControl Find(string label) => Find(Controls(), label);

    /// <summary>Clicks a button, a picture, a row, a branch, a tab or a toggle.</summary>
    public static List<string> Press(string label, GuiClick button = GuiClick.Left) => Use(label, new Act(button))._seen;

    /// <summary>Replaces the text of a field, or picks that entry of a choice.</summary>
    public static void Type(string label, string text, bool enter = false) => Use(label, new Act(Text: text, Enters: enter));

    /// <summary>Presses a key in the topmost dialog.</summary>
    public static void Press(Key key) => Show(new GuiHand { _key = key, _keyDialog = Frame()._dialogs });

    static GuiHand Frame() => Show(new GuiHand());

    static GuiHand Use(string label, Act act)
    {
        var controls = Controls();
        var control = Find(controls, label);
        Assert.True(control.IsEnabled, $"{control} is disabled, or lies behind a dialog.");
        return Show(new GuiHand { _target = controls.FindIndex(one => ReferenceEquals(one, control)), _act = act });
    }

    static GuiHand Show(GuiHand hand)
    {
        World.Current.Scenes.Show(hand);
        Assert.Empty(hand._within);
        return hand;
    }

    static GuiControl Find(List<GuiControl> controls, string label)
    {
        var called = controls.Where(one => one.IsCalled(label)).GroupBy(one => (one.Acts, one.IsEnabled, one.Label == label));
        var best = called.MaxBy(group => group.Key)?.ToList() ?? [];
        Assert.True(best.Count > 0, $"There is no control {label}, only: {string.Join(", ", controls.Where(one => one.Acts))}");
        Assert.True(best.Count == 1, $"{label} may be any of: {string.Join(", ", best)}");
        return best[0];
    }

    sealed record Act(GuiClick Click = GuiClick.None, string? Text = null, bool Enters = false);
}
