/// <summary>The list of languages, in which the player's own is marked.</summary>
public sealed partial class LanguageControl : Component
{
    const string Plain = "Image", Chosen = "Image (1)";

    /// <summary>The stored names in the order of the buttons.</summary>
    static readonly string[] Order =
    [
        "en", "Russia", "zh-Hans", "Tzh-Hans", "Germany", "France", "Italy", "Spain", "Portugal", "Vietnamese", "Polish", "Japanese", "Korean",
        "Indonesian", "Turkish",
    ];

    /// <summary>One button a language, each with a picture for either state; null for one without texts.</summary>
    public SceneObject?[] ChooseBtn { get; set; } = [];

    public void OnLocalize()
    {
        var own = Math.Max(0, Array.IndexOf(Order, PrefsWrap.GetLanguage()));
        for (var i = 0; i < ChooseBtn.Length; i++)
        {
            if (ChooseBtn[i] is not { } button)
                continue;
            button.Child(Plain)!.Active = i != own;
            button.Child(Chosen)!.Active = i == own;
        }
    }

    protected override void OnStart() => OnLocalize();

    protected override void OnEnabled() => LocalizationManager.OnLocalize += OnLocalize;

    protected override void OnDisabled() => LocalizationManager.OnLocalize -= OnLocalize;
}
