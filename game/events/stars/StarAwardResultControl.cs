/// <summary>Tells that a star chest is ready. Its button also closes the check-in, if that is open.</summary>
public sealed class StarAwardResultControl : Component
{
    public const string Window = "UI/LevelMap/StarAward_1", ObjectName = "StarAward_1(Clone)";

    public void CloseOtherWin() => World.Scenes.Find(DailyRewardsPopupControl.ObjectName)?.Get<Popup>()?.Close();

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var result = made.Add<StarAwardResultControl>();
        window.Title("IDS_EVENT_STARS");
        var stage = window.Stage();
        stage.Light();
        stage.Picture("chest_big_closed", 400);
        window.Text("IDS_COMMON_STARAWARD_WIN_6");
        window.Button("IDS_MSGBOX_OK", () =>
        {
            result.CloseOtherWin();
            window.Close();
        });
    }
}
