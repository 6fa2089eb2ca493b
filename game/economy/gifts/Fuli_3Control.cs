/// <summary>The panel that the map can open. No button leads to it.</summary>
public sealed class Fuli_3Control : Fuli_2Control
{
    public const string Window = "UI/LevelMap/AwardAd/Fuli3";

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var title = window.Title("IDS_MAP_CODE_TITLE");
        window.LitStage(height: 0).Picture("gift_big", 340).Object
            .Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (FreeGiftControl.Hop, true));
        var text = window.Text("IDS_MAP_CODE_TEXT");
        window.CloseButton();
        made.Add<Fuli_3Control>(panel => (panel.TitleText, panel.TextualText) = (title, text));
    }
}
