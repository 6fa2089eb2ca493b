namespace ZintaroTools;

/// <summary>How strong a shark is.</summary>
public sealed class SharkViewCtrl : ElementForm<SharkItemConf>
{
    public FormField<SharkItemConf> indexInput { get; } =
        new("Strength", "The shark's hit points", shark => shark.level, (shark, value) => shark.level = value)
        { Fallback = 1, Meaning = _ => "hit points" };

    public SharkItemConf sharkItemConf => Record;

    protected override FormField<SharkItemConf>[] Fields => [indexInput];

    protected override string About => "A shark throws lily pads onto the board.";

    public void OnIndexInputValueChanged(string text) => Type(indexInput, text);

    protected override void DrawFields(IDebugGui gui) => indexInput.Draw(gui, OnIndexInputValueChanged);
}
