/// <content>The chapter that is shown.</content>
public sealed partial class MapScene
{
    /// <summary>Child i is the button of the chapter's level i; child 0 is no level.</summary>
    public SceneObject levels { get; private set; } = null!;

    /// <summary>What is scrolled.</summary>
    public SceneObject scrollContent { get; private set; } = null!;

    /// <summary>The height of the screen in the units of the landscape.</summary>
    public float canvasHeight { get; private set; } = Canvas.Design.Y;

    public bool TreasurePreviewBoo { get; set; }

    /// <summary>The button of the level that was won last, if it is in this chapter.</summary>
    public SceneObject? PassedButton => levels.Children.Count > 1 ? levels : null;

    /// <summary>The button of a level, if it is in this chapter.</summary>
    public SceneObject? ButtonOf(int level) => levels.Child($"level {level}");

    /// <summary>Clicks the current level; in another chapter it leads back to that level.</summary>
    public void PlayButtonClick()
    {
        if (Configure.instance.life < 1 && !Configure.instance.HasInfiniteLives())
        {
            ShopLifeButtonClick();
            return;
        }

        QvGameData.CurrentLevel = Configure.instance.level = Player.openedLevel;
        ObjectivesButtonClick(0);
    }

    public void GoToPlayNew() => GoTo(GameScenes.Play);

    public void MapDeliveryBtn(bool returnMap) => Player.returnMap = returnMap;

    /// <summary>Scrolls slowly until the content lies at <paramref name="target"/>.</summary>
    public IEnumerator<Wait> ScrollContent2(System.Numerics.Vector3 target)
    {
        yield return Wait.Frame;
        TreasurePreviewBoo = false;
    }

    public void SetScrollContentLocalPosition(System.Numerics.Vector3 pos) => scrollContent.LocalPosition = pos;

    void GoTo(string scene)
    {
        toMap.SetMapName(scene);
        toMap.PerformTransition();
    }

    void FurnishChapter()
    {
        scrollContent = Canvas.Create("MapCanvas", ButtonOrder - 1).Object;
        TitlePicture.On(scrollContent);
        levels = new SceneObject(nameof(levels), scrollContent);
    }
}
