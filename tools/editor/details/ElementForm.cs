namespace ZintaroTools;

/// <summary>The panel of an element whose settings are a record of its own. Each typed number writes all fields into that.</summary>
public abstract class ElementForm<T> : ElementPanel where T : ItemConfBase, new()
{
    /// <summary>When an element without a record gets one.</summary>
    protected enum Attach { WhenShown, WhenChanged, Never }

    /// <summary>The element's record, or one that it may get.</summary>
    protected T Record { get; set; } = new();

    protected bool IsAttached => itemConfig.dynamicValue == Record;

    protected virtual Attach Attaches => Attach.WhenShown;

    protected virtual FormField<T>[] Fields => [];

    /// <summary>What the settings do in play.</summary>
    protected abstract string About { get; }

    public override void SetInfo(N_ItemConfig config, int col, int row)
    {
        base.SetInfo(config, col, row);
        Record = config.dynamicValue as T ?? NewRecord();
        if (Attaches == Attach.WhenShown)
            AttachRecord();
        foreach (var field in Fields)
            field.Read(Record);
    }

    /// <summary>Writes the panel's values into the level.</summary>
    public virtual void ChangeExValue()
    {
        foreach (var field in Fields)
            field.Write(Record);
        if (Attaches == Attach.WhenChanged)
            AttachRecord();
        Redraw();
    }

    protected virtual T NewRecord() => new();

    protected override void DrawSettings(IDebugGui gui)
    {
        using (gui.Disabled(!IsAttached && Attaches == Attach.Never))
            DrawFields(gui);
        Explain(gui, About);
    }

    protected virtual void DrawFields(IDebugGui gui)
    {
        foreach (var field in Fields)
            Draw(gui, field);
    }

    protected void Draw(IDebugGui gui, NumberInput input) => input.Draw(gui, text => Type(input, text));

    protected void Type(NumberInput input, string text)
    {
        if (input.Take(text))
            ChangeExValue();
    }

    void AttachRecord()
    {
        if (IsAttached)
            return;
        Record.SetPos(col, row, itemConfig.size);
        itemConfig.dynamicValue = Record;
    }
}
