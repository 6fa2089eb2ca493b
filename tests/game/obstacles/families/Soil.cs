namespace Zintaro.Tests;

sealed class Soil : Family
{
    public override IEnumerable<Specimen> Specimens =>
    [
        new("soil",
            "282 SOIL_I=# | 281 SOIL_I=# at=1,0 | 282 SOIL_I=# at=1,1",
            "280 SOIL_I=# | 281 SOIL_I=# at=1,0 | 280 SOIL_I=# at=0,1 | 282 SOIL_I=# at=1,1",
            "280 SOIL_I=# | 282 SOIL_I=# at=2,0") { Takes = "1 1 1 1 1 1 3" },
    ];

    /// <summary>A group is whole or gone; only what lay under a cover outlasts it.</summary>
    public override IEnumerable<string> Faults(Level level) =>
        from entry in EleManager.Instance.soilDict
        where entry.Value.Exists(soil => soil.IsDestroyed)
        select $"the soil {entry.Key} has lost a piece, and has not broken";
}
