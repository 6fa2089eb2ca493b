/// <content>Small things on the road: clouds, the tip of a challenge, a look ahead.</content>
public sealed partial class MapScene
{
    /// <summary>The tip that lists a challenge's awards. It sleeps until a level asks for it.</summary>
    public SceneObject ChallengeLevelAwardShowPrefab => field ??= ChallengeLevelAwardControl.On(World.Scenes.Find(Canvases.Main)!).Object;

    /// <summary>Scrolls some levels ahead of the current one, as far as the chapter goes.</summary>
    /// <param name="str">Not used.</param>
    public void ShowTreasurePreview(string str)
    {
        const int ahead = 11;
        var button = ButtonOf(Math.Clamp(Player.openedLevel + ahead, LevelsBefore + 1, LastLevel))!;
        _scrolling?.Stop();
        TreasurePreviewBoo = true;
        _scrolling = StartRoutine(ScrollContent2(Centring(button.LocalPosition)));
    }

    /// <summary>The clouds pass below the levels, so that they hide none.</summary>
    void FurnishClouds() =>
        MapcloudControl.Over(scrollContent, NextMapBtn.LocalPosition.Y, Landscape.Of(LastLevel).Clouds).SiblingIndex = levels.SiblingIndex;
}
