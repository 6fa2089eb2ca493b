/// <summary>The loading screen: the title picture, a place for the jewels that move, and the dark from which both come.</summary>
public sealed class LoadingImageControl : Component
{
    /// <summary>What the object is called in a scene that shows it from the start.</summary>
    public const string Name = "Loading Image";

    public SceneObject LoadingBg { get; set; } = null!;
    public SceneObject LoadingIcon { get; set; } = null!;
    public Image LoadingMask { get; set; } = null!;

    /// <summary>Fades all that <see cref="LoadingBg"/> shows.</summary>
    public ViewGroup Picture => LoadingBg.Get<ViewGroup>()!;

    public void OpenMask(bool isopen) => LoadingMask.Object.Active = isopen;

    /// <summary>Covers a canvas with the loading screen, for a <see cref="Transition"/> to take over.</summary>
    public static void ShowOn(Canvas canvas)
    {
        var templates = canvas.World.Templates;
        var image = SceneObject.From(templates.Find(Configure.LoadingImage), canvas.Object)!;
        image.Name = Name;
        SceneObject.From(templates.Find(LoadingJewels.FirstKey), image.Get<LoadingImageControl>()!.LoadingIcon)!.Name = LoadingJewels.First;
    }

    [Template(Configure.LoadingImage)]
    static void Furnish(SceneObject made)
    {
        const float jewelsAboveBottom = 130;
        made.Add<Frame>().Fill();
        var control = made.Add<LoadingImageControl>();
        control.LoadingBg = TitlePicture.On(made).Object;
        control.LoadingIcon = new SceneObject(nameof(LoadingIcon), made);
        control.LoadingIcon.Add<Frame>().Hold(Anchor.Bottom, Vector2.Zero, new Vector2(0, jewelsAboveBottom));
        control.LoadingMask = new SceneObject(nameof(LoadingMask), made).Add<Image>();
        control.LoadingMask.Color = Palette.VioletRim;
        control.LoadingMask.Frame.Fill();
        control.OpenMask(false);
    }
}
