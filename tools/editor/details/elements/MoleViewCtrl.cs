namespace ZintaroTools;

/// <summary>How a mole starts, and how often it comes and goes.</summary>
public sealed class MoleViewCtrl : ElementForm<EleMoleDynamicInfo>
{
    public FormField<EleMoleDynamicInfo> initalInput { get; } =
        new("Starts", "0 in its hole, 1 outside", mole => mole.inital, (mole, value) => mole.inital = value)
        { Fallback = 1, Steps = new(Most: 1), Meaning = start => start == 0 ? "in its hole" : "outside" };

    public FormField<EleMoleDynamicInfo> inProbabilityInput { get; } =
        new("Hides", "The chance that it goes in", mole => mole.inProbability, (mole, value) => mole.inProbability = value)
        { Fallback = 50, Steps = GuiSteps.Percent, Meaning = _ => "% of moves" };

    public FormField<EleMoleDynamicInfo> outProbabilityInput { get; } =
        new("Comes out", "The chance that it leaves its hole", mole => mole.outProbability, (mole, value) => mole.outProbability = value)
        { Fallback = 50, Steps = GuiSteps.Percent, Meaning = _ => "% of moves" };

    public EleMoleDynamicInfo moleConfig => Record;

    protected override Attach Attaches => Attach.WhenChanged;

    protected override FormField<EleMoleDynamicInfo>[] Fields => [initalInput, inProbabilityInput, outProbabilityInput];

    protected override string About => "Starts: 0 in its hole, 1 outside. After each move it may hide, or come out.";

    public void OnInitalInputValueChanged(string text) => Type(initalInput, text);

    public void OnInProbabilityInputValueChanged(string text) => Type(inProbabilityInput, text);

    public void OnOutProbabilityInputValueChanged(string text) => Type(outProbabilityInput, text);

    protected override void DrawFields(IDebugGui gui)
    {
        initalInput.Draw(gui, OnInitalInputValueChanged);
        inProbabilityInput.Draw(gui, OnInProbabilityInputValueChanged);
        outProbabilityInput.Draw(gui, OnOutProbabilityInputValueChanged);
    }
}
