/// <summary>The two windows with which a sign-in ends.</summary>
public static class SignInWindows
{
    public const string Success = "UI/Login/FbLogin", SuccessName = "FbLogin(Clone)";
    public const string Failure = "UI/Login/FbLoginFail", FailureName = "FbLoginFail(Clone)";

    [Template(Success)]
    static void FurnishSuccess(SceneObject made) =>
        Furnish(made, "IDS_SIGNED_IN", "cloud_signed_in", "IDS_SIGNED_IN_TEXT", shines: true);

    [Template(Failure)]
    static void FurnishFailure(SceneObject made) =>
        Furnish(made, "IDS_NOT_SIGNED_IN", "cloud_signed_out", "IDS_NOT_SIGNED_IN_TEXT", shines: false);

    static void Furnish(SceneObject made, string title, string picture, string text, bool shines)
    {
        var window = new WindowLayout(made);
        window.Title(title);
        var stage = window.Stage();
        if (shines)
            stage.Light();
        stage.Picture(picture, 280);
        window.Text(text);
        window.Button("IDS_MSGBOX_OK", window.Close);
        window.CloseButton();
    }
}
