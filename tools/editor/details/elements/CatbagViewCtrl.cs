namespace ZintaroTools;

/// <summary>How a cat backpack starts.</summary>
public sealed class CatbagViewCtrl : ElementForm<EleCatbagDynamicInfo>
{
    public FormField<EleCatbagDynamicInfo> initalInput { get; } =
        new("Starts", "0 closed, 1 open", bag => bag.inital, (bag, value) => bag.inital = value)
        { Steps = new(Most: 1), Fallback = 1, Meaning = start => start == 0 ? "closed" : "open" };

    public EleCatbagDynamicInfo moleConfig => Record;

    protected override Attach Attaches => Attach.WhenChanged;

    protected override FormField<EleCatbagDynamicInfo>[] Fields => [initalInput];

    protected override string About => "Starts: 0 closed, 1 open.";

    public void OnInitalInputValueChanged(string text) => Type(initalInput, text);

    protected override void DrawFields(IDebugGui gui) => initalInput.Draw(gui, OnInitalInputValueChanged);
}
