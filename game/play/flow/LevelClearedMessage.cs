using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>Tells that the level is won. It switches itself off, and the bonus phase waits for that.</summary>
public static class LevelClearedMessage
{
    public const string Key = "LevelClearedMessage";

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        made.Active = false;
        made.Add<Frame>().Fill();
        var sign = new SceneObject("sign", made);
        sign.Add<Frame>().Hold(Anchor.Center, Vector2.Zero);
        var text = Layout.TextOn(sign, "IDS_PLAY_LEVEL_CLEARED", 96, Letterings.OnRibbon);
        text.Frame.Hold(Anchor.Center, new Vector2(900, 160));
        made.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (Key, true));
        made.Add<EffectManager>(effect => effect.AutoDestroy = false);
    }

    [Clips]
    static string Clips() => $"""
        {Key}
          scale sign: 0 0, 0.18 1.12, 0.3 1, 1.28 1, 1.36 1.06, 1.5 0
        """;
}
