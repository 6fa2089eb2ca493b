using System.Globalization;

namespace ZintaroTools;

/// <summary>Reads what is typed into a field for a number.</summary>
static class NumberText
{
    /// <summary>The shortcut in the tip of a whole number.</summary>
    public const string Hands = "Type it, hold an arrow, or turn the wheel";

    public static int? Whole(string text) => GuiSteps.Read(text);

    public static float? Decimal(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : null;

    /// <summary>A field with its tip, and beside it its unit, or that it holds no number.</summary>
    public static void Field(IDebugGui gui, string label, ref string text, string tip, string unit = "", bool isWhole = true)
    {
        const float width = 80;
        if (isWhole)
            gui.StepField(label, ref text, GuiSteps.FromOne, width);
        else
            gui.TextField(label, ref text, width);
        gui.Tip(tip, isWhole ? Hands : "");
        gui.Beside();
        if ((isWhole ? Whole(text) : Decimal(text)) is null)
            gui.Label(isWhole ? "needs a whole number" : "needs a number", GuiTone.Bad);
        else
            gui.Label(unit, GuiTone.Quiet);
    }
}
