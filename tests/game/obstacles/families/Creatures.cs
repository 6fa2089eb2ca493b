namespace Zintaro.Tests;

/// <summary>Of the creatures only the eye is in the catalogue.</summary>
sealed class Creatures : Family
{
    // Takes: red match, orange match, line, bomb, missile, hammer, strike.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("eye", "122")
        {
            Takes = "0 0 1 1 0 0 0",
            Left = (level, c, r) => level.GetMiddleBlockAtLocation(c, r) is Eye eye ? eye.HitLives : 0,
            Doing = _ => string.Concat(Living<Eye>().Select(eye => eye.CurType > 0 ? "hidden" : "")),
            Worn = [1],
        },
    ];

    public override bool Owns(SceneObject thing) => thing.Get<Qv_Ghost>() is not null || thing.Get<Chrocodile>() is not null;

    public override IEnumerable<string> Faults(Level level) =>
        from ghost in Living<Qv_Ghost>()
        where level.GetGhostAtLocation(ghost.column, ghost.row) != ghost
        select $"{ghost} is not in the grid";
}
