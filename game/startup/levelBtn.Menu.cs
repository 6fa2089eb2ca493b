/// <content>With a social network the start waits for the player, who may sign in or out before playing.</content>
public partial class levelBtn
{
    /// <summary>Signs in. It is shown while nobody is signed in.</summary>
    public SceneObject? FbNoLoginBtn { get; private set; }

    /// <summary>Signs out.</summary>
    public SceneObject? FbLoginBtn { get; private set; }

    /// <summary>A place for the account's name, which the menu does not have.</summary>
    public Label? FbLoginNameText { get; set; }

    /// <summary>Tells testers of each restore.</summary>
    public Label? LanguageText { get; private set; }

    /// <summary>The buttons stand in the place of the loading jewels, until the player goes on.</summary>
    void ShowMenu()
    {
        const float aboveBottom = 36;
        var jewels = Object.GetBelow<LoadingImageControl>()?.LoadingIcon;
        jewels?.Active = false;
        Object.Add<GameAudio>();

        var menu = new Layout(Object, Canvas.Design.X).Column(gap: 4);
        menu.Object.Get<Frame>()!.Hold(Anchor.Bottom, Vector2.Zero, new Vector2(0, aboveBottom));
        menu.Button("IDS_PRELEVEL_PLAY", () =>
        {
            jewels?.Active = true;
            OnClickLeve();
        }, ButtonLook.Green with { Width = 460 });
        var small = ButtonLook.Blue.Small() with { Width = 380, LongestText = 400 };
        var social = menu.Row(gap: 16);
        FbNoLoginBtn = social.Button("IDS_SIGN_IN", FbLoginButtonClick, small, "icon_sign_in").Button.Object;
        FbLoginBtn = social.Button("IDS_SIGN_OUT", CallFBLogout, small, "icon_sign_out").Button.Object;
        ShowSignedIn(false);
        if (URLManager.FacebookPageURL is not null)
            social.Button("IDS_SOCIAL_PAGE", () => StartRoutine(OpenFacebookPage()), small);

        LanguageText = Layout.TextOn(Object, "", 28, Letterings.OnPicture);
        LanguageText.Frame.Hold(Anchor.Top, new Vector2(Canvas.Design.X, 120));
        LanguageText.Object.Active = GameConfig.Instance.isQA;
    }

    void ShowSignedIn(bool isSignedIn)
    {
        FbNoLoginBtn?.Active = !isSignedIn;
        FbLoginBtn?.Active = isSignedIn;
    }
}
