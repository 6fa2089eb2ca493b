namespace ZintaroTools;

/// <summary>Where a rocket gun aims, and what loads it.</summary>
public sealed class RocketGunViewCtrl : ElementForm<RocketGunItemConf>
{
    const string Directions = "1 up, 2 down, 3 left, 4 right";

    public FormField<RocketGunItemConf> displayAngleInput { get; } =
        new("Direction", Directions, gun => gun.dir, (gun, value) => gun.dir = value)
        { Fallback = 1, Steps = new(1, 4), Meaning = dir => dir switch { 2 => "down", 3 => "left", 4 => "right", _ => "up" } };

    public FormField<RocketGunItemConf> displayTargetNumInput { get; } =
        new("Fires after", "How many jewels load it", gun => gun.targetNum, (gun, value) => gun.targetNum = value)
        { Fallback = 3, Steps = GuiSteps.FromOne, Meaning = _ => "jewels" };

    public RocketGunItemConf rocketGunInfo => Record;

    protected override FormField<RocketGunItemConf>[] Fields => [displayAngleInput, displayTargetNumInput];

    protected override string About => $"Direction: {Directions}.";

    public void OnDisplayAngleInputValueChanged(string text) => Type(displayAngleInput, text);

    public void OnDisplayTargetNumInputValueChanged(string text) => Type(displayTargetNumInput, text);

    protected override void DrawFields(IDebugGui gui)
    {
        displayAngleInput.Draw(gui, OnDisplayAngleInputValueChanged);
        displayTargetNumInput.Draw(gui, OnDisplayTargetNumInputValueChanged);
    }
}
