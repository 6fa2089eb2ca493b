namespace VoZurovaRevevo.Triple;

/// <content>The shot that carries a move from the counter to a jewel, after a win.</content>
public sealed partial class GameManagerSplit
{
    const float ShotTime = 0.2f;

    /// <summary>Pi is rounded here on purpose.</summary>
    const float ShotDegrees = 180 / 3.14f;

    /// <summary>Only to be seen: whoever fires it changes the jewel.</summary>
    public IEnumerator<Wait> ShowShootingEffect(Qv_Jewel _jewel)
    {
        yield return Wait.Frame;
        if (HeaderMoves.current is not { } counter)
            yield break;
        var (start, end) = (counter.moveText.Position, _jewel.Position);
        var turn = MathF.Atan2(end.X - start.X, end.Y - start.Y) * -ShotDegrees - 90;
        if (QvGameEffect.Show(FlightLooks.BonusShot, start.X, start.Y, turn < 0 ? turn + 360 : turn) is not { } shot)
            yield break;
        for (var began = Clock.Now; Clock.Now - began < ShotTime;)
        {
            shot.Position = Vector3.Lerp(start, end, (float)(Clock.Now - began) / ShotTime);
            yield return Wait.Frame;
        }
    }
}
