namespace Zintaro.Tests;

public class IceTests
{
    [Fact]
    public void Ice_holds_a_piece_until_hits_have_broken_it()
    {
        using var play = new Play("""
            b g y g
            g b p y
            y g b p
            """);
        var sounds = new List<object?>();
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_AUDIO_PLAY_BY_KEY, (_, key) => sounds.Add(key));
        var jewel = play.Level.GetJewel(0, 1)!;
        jewel.SetShellIceLevel(1);
        jewel.SetShellIceLevel(2);
        play.World.Step();
        Assert.Empty(sounds);
        Assert.False(play.Loop.Swipe(jewel, Actions.Right));

        Hit("IceShell2Break", left: 1);
        Hit("IceShell1Break", left: 0);
        Assert.Equal(["LeafDestroySound", "LeafDestroySound"], sounds);
        jewel.OnHit(new JewelHit());
        Assert.True(jewel.isdestroyed);
        play.Settle();

        // A piece that goes with its ice comes back without it.
        jewel = play.Level.GetJewel(1, 1)!;
        jewel.SetShellIceLevel(2);
        jewel.DestroySelf();
        Qv_Jewel again;
        do
        {
            again = play.Loop.poolManager.GetPooledJewel(jewel.color, null)!;
            again.Object.Active = true;
        }
        while (again != jewel);
        Assert.Equal(0, jewel.iceShellLevel);

        void Hit(string shards, int left)
        {
            jewel.OnHit(new JewelHit());
            play.World.Step();
            Assert.Equal((left, false), (jewel.iceShellLevel, jewel.isdestroyed));
            Assert.True(play.World.Scenes.Find(shards + "(Clone)")?.IsActive);
            Assert.Equal(left, play.World.Scenes.FindAll<SpriteView>().Count(view => view.Object.Name.StartsWith("iceShell")));
        }
    }
}
