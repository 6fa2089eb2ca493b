/// <summary>The window after five stars. It leads to the game's page in the store; without such a page it only thanks.</summary>
public sealed class PingfenControl : Component
{
    public const string Window = "UI/LevelMap/pingjia_4", ObjectName = "pingjia_4(Clone)";

    /// <summary>An older form of the question, which gives way to any answer, and its follower.</summary>
    const string OlderName = "pingfen_1(Clone)", OlderFollowerName = "pingfen_3(Clone)";

    public SceneObject GoogleText { get; private set; } = null!;

    // What only the older form has.
    public PopupOpener? PingfenPopup { get; set; }
    public PopupOpener? EmailPopup { get; set; }
    public SceneObject? IosText { get; set; }
    public SceneObject? GoogleText1 { get; set; }
    public SceneObject? IosText1 { get; set; }

    Popup? Older => World.Scenes.Find(OlderName)?.Get<Popup>();

    /// <summary>Tells whether the follower of the older form is open.</summary>
    public bool PingfenWin() => World.Scenes.Find(OlderFollowerName) is not null;

    public void OnGooglePlusClose() => Rating.Report(Rating.Step.StoreClosed, Rating.MostStars);

    public void OnGooglePlusClick()
    {
        Rating.Report(Rating.Step.StoreChosen, Rating.MostStars);
        Older?.Close();
        Rating.MarkRated();
        URLManager.Open(URLManager.GooglePlusURL);
    }

    public void EmailWin()
    {
        Rating.MarkRated(endsPrompt: false);
        Older?.Close();
    }

    public void SendEmail()
    {
        Older?.Close();
        URLManager.OpenMail(URLManager.EmailBody);
    }

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        const float pictureSize = 260;
        var rating = made.Add<PingfenControl>();
        var hasStore = URLManager.GooglePlusURL is not null;
        window.Title("IDS_RATING_THANKS");
        var stage = window.Stage();
        stage.Light();
        if (hasStore)
            stage.Picture("store_badge", pictureSize);
        else
            Heroine.Portrait(stage.Object, Anchor.Center, pictureSize);
        var stars = window.Row(gap: 6);
        for (var i = 0; i < Rating.MostStars; i++)
            stars.Picture("star", 120);
        rating.GoogleText = window.Text(hasStore ? "IDS_RATING_STORE" : "IDS_RATING_GLAD").Object;
        window.Button(hasStore ? "IDS_STORE_PAGE" : "IDS_MSGBOX_OK", Rating.Closing(window, rating.OnGooglePlusClick));
        Rating.AddCross(window, rating.OnGooglePlusClose);
    }
}
