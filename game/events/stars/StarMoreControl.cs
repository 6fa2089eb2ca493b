/// <summary>Writes the title and the text of the more-stars window, in the language of the moment.</summary>
public sealed class StarMoreControl : Component
{
    /// <summary>What a title gets for its {0}, if it has one.</summary>
    const string TitleArgument = "123456";

    public LocalizationText Title { get; set; } = null!;
    public LocalizationText Body { get; set; } = null!;

    protected override void OnEnabled() => LocalizationManager.OnLocalize += Write;

    protected override void OnStart() => Write();

    protected override void OnDisabled() => LocalizationManager.OnLocalize -= Write;

    void Write()
    {
        Title.IsOpenLocalize = Body.IsOpenLocalize = false;
        Title.Text = string.Format(Localization.Get(Title.KeyString), TitleArgument);
        Body.Text = string.Format(Localization.Get(Body.KeyString), "");
    }
}
