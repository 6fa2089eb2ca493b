/// <summary>Tells in three steps how a pass works.</summary>
public abstract class PassHelpControl : HelpControl
{
    /// <param name="item">The picture of what is collected.</param>
    internal void Furnish(SceneObject made, string item) => Furnish(made, window =>
    {
        Step(window, item, "IDS_PASS_HELP_COLLECT");
        Step(window, "chest_closed", "IDS_PASS_HELP_CLAIM");
        Step(window, "pass_chest_gold", "IDS_PASS_HELP_VIP");
        window.Text("IDS_PASS_HELP_END", 40);
    });
}
