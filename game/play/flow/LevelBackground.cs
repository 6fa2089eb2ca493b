namespace VoZurovaRevevo.Triple;

/// <summary>The landscape behind the board. It comes a little closer when the level begins.</summary>
public sealed class LevelBackground : Component
{
    public Sprite? Sprite { get; set; }

    /// <summary>Shows it at that part of its size, where it just covers the screen, and lets it grow.</summary>
    public void Grow(float from, float seconds)
    {
        if (PlayNewSceneObjs.instance?.GameCamera?.Get<ScreenPicture>() is not { } behind)
            return;
        behind.Sprite = Sprite;
        Object.Change(1, 1 / from, seconds, zoom => behind.Zoom = zoom).Ease(Ease.OutQuad);
    }

    [Template(Configure.Background + "Chapter1/game_1")]
    [Template(Configure.Background + "Chapter2/game_1")]
    [Template(Configure.Background + "Chapter3/game_1")]
    [Template(Configure.Background + "Chapter4/game_1")]
    [Template(Configure.Background + "Chapter5/game_1")]
    [Template(Configure.Background + "Chapter6/game_1")]
    [Template(Configure.Background + "Chapter7/game_1")]
    [Template(Configure.Background + "Chapter8/game_1")]
    static void Furnish(SceneObject made, string key) =>
        made.Add<LevelBackground>().Sprite = Landscape.All.First(world => world.Template == key).OpenForPlay();
}
