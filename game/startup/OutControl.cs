/// <summary>Asks whether the player means to leave the game.</summary>
public sealed class OutControl : Component
{
    public void QuitGame() => World.End();

    [Template(Configure.Out)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        window.Hero();
        window.Title("IDS_COMMON_OUT_WIN_1");
        var store = World.Current.Preferences;
        window.Text(store.Save() && store.Trouble == SaveTrouble.None ? "IDS_COMMON_OUT_WIN_2" : "IDS_SAVE_FAILED_QUIT");
        window.Button("IDS_COMMON_OUT_WIN_3", window.Close);
        window.Button("IDS_COMMON_OUT_WIN_4", made.Add<OutControl>().QuitGame, ButtonLook.Blue);
        window.CloseButton();
    }
}
