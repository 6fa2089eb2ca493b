/// <summary>Changes the language, one operation for each.</summary>
public sealed class UiLocalization : Component
{
    public void ChangeCN() => Localization.SwitchLanguage("zh-Hans");

    public void ChangeTCN() => Localization.SwitchLanguage("Tzh-Hans");

    public void ChangeEN() => Localization.SwitchLanguage("en");

    public void ChangeRussia() => Localization.SwitchLanguage("Russia");

    public void ChangeGermany() => Localization.SwitchLanguage("Germany");

    public void ChangeFrance() => Localization.SwitchLanguage("France");

    public void ChangeItaly() => Localization.SwitchLanguage("Italy");

    public void ChangeSpain() => Localization.SwitchLanguage("Spain");

    public void ChangePortugal() => Localization.SwitchLanguage("Portugal");

    /// <summary>The game has no Vietnamese texts.</summary>
    public void ChangeVietnamese() => Localization.SwitchLanguage("en");

    public void ChangePolish() => Localization.SwitchLanguage("Polish");

    public void ChangeJapanese() => Localization.SwitchLanguage("Japanese");

    public void ChangeKorean() => Localization.SwitchLanguage("Korean");

    public void ChangeIndonesian() => Localization.SwitchLanguage("Indonesian");

    public void ChangeTurkish() => Localization.SwitchLanguage("Turkish");
}
