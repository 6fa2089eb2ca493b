using System.Numerics;

/// <content>The title picture with two buttons.</content>
public sealed partial class MapScene
{
    public const string PlayButton = "play", SettingsButton = "settings";

    LocalizationText _levelText = null!;

    public static void Build()
    {
        const float settingsSize = 140;
        var canvas = Canvases.Create().Object;
        var map = new SceneObject(nameof(MapScene)).Add<MapScene>();
        map.Object.Add<GameAudio>();
        new SceneObject(nameof(BackgroundMusic)).Add<BackgroundMusic>(music => music.curBgmType = BackgroundMusic.bgmType.menu);
        TitlePicture.On(canvas);
        map.FurnishCounters(canvas);
        map.FurnishGifts(canvas);

        var settings = Layout.PictureOn(canvas, "button_round", Anchor.TopRight, settingsSize, new Vector2(-24)).Object;
        Layout.PictureOn(settings, "icon_settings", Anchor.Center, settingsSize);
        Layout.Pressable(settings, map.SystemButtonClick).Object.Name = SettingsButton;

        var foot = new Layout(canvas, Canvas.Design.X).At(Anchor.Bottom, new Vector2(0, 64));
        var (play, text) = foot.Button("", () => map.ObjectivesNewButtonClick(Player.openedLevel));
        play.Object.Name = PlayButton;
        map._levelText = text;
        map.NameLevel();
    }

    protected override void OnEnabled() => LocalizationManager.OnLocalize += NameLevel;

    protected override void OnDisabled() => LocalizationManager.OnLocalize -= NameLevel;

    void NameLevel() => _levelText.Text = string.Format(Localization.Get("IDS_COMMON_LEVELENDWINDOW_WIN_1"), Player.openedLevel);
}
