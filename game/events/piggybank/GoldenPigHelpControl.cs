/// <summary>Tells how the piggy bank is filled, and when it can be bought.</summary>
public sealed class GoldenPigHelpControl : HelpControl
{
    public const string Window = "goldenPigHelp";

    public LocalizationText tipText { get; private set; } = null!;

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var help = new GoldenPigHelpControl();
        help.Furnish(made, window =>
        {
            help.tipText = Step(window, "pig_happy", "IDS_COMMON_PIGGN_BANK_WIN_4");
            Step(window, "star", "IDS_PIGGY_HELP_HARD");
            Step(window, "key", "IDS_PIGGY_HELP_KEY");
        });
    }
}
