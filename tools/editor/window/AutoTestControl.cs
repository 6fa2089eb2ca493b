using static ZintaroTools.AutoTestRobot;
using static ZintaroTools.NumberText;

namespace ZintaroTools;

/// <summary>Asks which levels the automatic player is to play, and how.</summary>
public sealed class AutoTestControl : EditorDialog
{
    public string startInput = "1", endInput = "10", speedInput = "10", loopCountInput = "1", customExchangeIntervalInput = $"{UsualPause}";
    public bool isDifficultyTestToggle, levelIdListLimit, customExchangeIntervalToggle, isTopLoopLevelToggle;

    protected override string Title => "Automatic test";

    protected override void Draw(IDebugGui gui)
    {
        var unit = isTopLoopLevelToggle ? "entry of the loop levels" : "level";
        Field(gui, "First", ref startInput, "Where the run begins", unit);
        Field(gui, "Last", ref endInput, "Where the run ends", unit);
        gui.Toggle("Only listed levels", ref levelIdListLimit);
        gui.Tip("Leave out the numbers that the list of levels does not have");
        gui.Toggle("Loop levels", ref isTopLoopLevelToggle);
        gui.Tip("First and last count the entries of the table of loop levels");
        gui.Rule();
        Field(gui, "Speed", ref speedInput, "How much faster than a player's game it runs", $"times, 1 to {Clock.FastestSpeed}");
        Field(gui, "Passes", ref loopCountInput, "How often the list is played", "over the list");
        gui.Toggle("Measure the difficulty", ref isDifficultyTestToggle);
        gui.Tip("On: count the moves that a level takes as it is. Off: only see that it can be played through");
        gui.Toggle("A pause of its own between swaps", ref customExchangeIntervalToggle);
        gui.Tip($"Without it the pause is {UsualPause} seconds");
        var pause = customExchangeIntervalToggle ? "seconds" : "seconds, not in use";
        Field(gui, "Pause", ref customExchangeIntervalInput, "The pause between two swaps", pause, isWhole: false);

        var values = Values();
        if (!Confirms(gui, "Start", values is not null))
            return;
        curLoopIndex = 0;
        EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_START_AUTOTEST, values);
        Close();
    }

    object[]? Values()
    {
        var typed = (Whole(startInput), Whole(endInput), Whole(speedInput), Whole(loopCountInput), Decimal(customExchangeIntervalInput));
        if (typed is not ({ } start, { } end, { } speed, { } loops, { } pause))
            return null;
        var type = isDifficultyTestToggle ? autoTestType.difficulty : autoTestType.pass;
        return [type, start, end, speed, loops, levelIdListLimit, customExchangeIntervalToggle, pause, isTopLoopLevelToggle];
    }
}
