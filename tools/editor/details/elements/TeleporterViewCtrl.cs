namespace ZintaroTools;

/// <summary>The codes that pair teleporters, and whether the player sees this one.</summary>
public sealed class TeleporterViewCtrl : ElementForm<Teleporterconf>
{
    bool showToggle = true;

    public FormField<Teleporterconf> idInput { get; } =
        new("Code", "The same as its partner's", gate => gate.id, (gate, value) => gate.id = value)
        { Fallback = 1, Steps = GuiSteps.OrUnset, Meaning = Unset };

    public FormField<Teleporterconf> outIdInput { get; } =
        new("Exit", "The code of the entrance that leads here", gate => gate.outId, (gate, value) => gate.outId = value)
        { Fallback = 1, Steps = GuiSteps.OrUnset, Meaning = Unset };

    public FormField<Teleporterconf> inIdInput { get; } =
        new("Entrance", "The code of the exit that this leads to", gate => gate.inId, (gate, value) => gate.inId = value)
        { Fallback = 50, Steps = GuiSteps.OrUnset, Meaning = Unset };

    public bool show => showToggle;

    /// <summary>Whether the cell holds an exit and an entrance.</summary>
    public bool twoRoot => itemConfig.externdValue == 1;

    public bool oneRoot => !twoRoot;

    public Teleporterconf teleporterConfig => Record;

    /// <summary>An old teleporter lies in another layer than a record names, so a level file can't give it one.</summary>
    protected override Attach Attaches => dataType == Record.dataType ? Attach.WhenChanged : Attach.Never;

    protected override FormField<Teleporterconf>[] Fields => [idInput, outIdInput, inIdInput];

    protected override string About => Attaches == Attach.Never
        ? "This old kind keeps no settings. Paint one from the layer of the teleporters instead."
        : "An entrance leads to the exit with the same code.";

    public override void SetInfo(N_ItemConfig config, int col, int row)
    {
        base.SetInfo(config, col, row);
        showToggle = Record.show;
    }

    public override void ChangeExValue()
    {
        Record.show = show;
        base.ChangeExValue();
    }

    protected override void DrawFields(IDebugGui gui)
    {
        Draw(gui, twoRoot ? outIdInput : idInput);
        if (twoRoot)
            Draw(gui, inIdInput);
        if (gui.Toggle("The player sees it", ref showToggle))
            ChangeExValue();
        gui.Tip("A hidden teleporter works all the same");
    }

    static string Unset(int code) => code == -1 ? "not set" : "";
}
