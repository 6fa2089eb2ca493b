/// <content>The window with the list.</content>
public sealed partial class LanguageControl
{
    public const string Window = "UI/Setting/Language";

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        window.Title("IDS_COMMON_LANGUAGE_WIN_1");
        var list = window.Grid(columns: 2);
        var change = made.Add<UiLocalization>();
        made.Add<LanguageControl>().ChooseBtn =
        [
            Choice(list, "English", change.ChangeEN),
            Choice(list, "Русский", change.ChangeRussia),
            Choice(list, "简体中文", change.ChangeCN),
            Choice(list, "繁體中文", change.ChangeTCN),
            Choice(list, "Deutsch", change.ChangeGermany),
            Choice(list, "Français", change.ChangeFrance),
            Choice(list, "Italiano", change.ChangeItaly),
            Choice(list, "Español", change.ChangeSpain),
            Choice(list, "Português", change.ChangePortugal),
            null,
            Choice(list, "Polski", change.ChangePolish),
            Choice(list, "日本語", change.ChangeJapanese),
            Choice(list, "한국어", change.ChangeKorean),
            Choice(list, "Indonesia", change.ChangeIndonesian),
            Choice(list, "Türkçe", change.ChangeTurkish),
        ];
        window.CloseButton();
    }

    static SceneObject Choice(Layout list, string name, Action choose)
    {
        const float height = 112, tickSize = 72, tickRoom = 84;
        var choice = new SceneObject(name, list.Object);
        choice.Add<Frame>().Size = new Vector2(list.Width, height);
        Layout.Pressable(choice, choose);

        var plain = Layout.PictureOn(choice, "band");
        plain.Frame.Fill();
        plain.Object.Name = Plain;

        var chosen = Layout.PictureOn(choice, "band_own");
        chosen.Frame.Fill();
        chosen.Object.Name = Chosen;
        Layout.PictureOn(chosen.Object, "tick").Frame.Hold(Anchor.Right, new Vector2(tickSize), new Vector2(-16, 4));

        var label = Layout.TextOn(choice, name, 44, Letterings.OnPaper);
        label.Wraps = false;
        label.Frame.Fill(left: 32, right: tickRoom);
        label.Align = Anchor.Left;
        return choice;
    }
}
