namespace ZintaroTools;

/// <summary>Fills a text's place for a number, to see how it looks in each language.</summary>
public sealed class UITest : Component
{
    public LocalizationText? _dynamicText { get; set; }

    protected override void OnEnabled() => LocalizationManager.OnLocalize += Fill;

    protected override void OnDisabled() => LocalizationManager.OnLocalize -= Fill;

    protected override void OnStart() => Fill();

    void Fill()
    {
        if (_dynamicText is not { } label)
            return;
        label.IsOpenLocalize = false;
        label.Text = string.Format(Localization.Get(label.KeyString), "123456");
    }
}
