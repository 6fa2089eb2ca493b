namespace Zintaro.Tests;

/// <summary>A crate that only notes its hits.</summary>
sealed class HitCrate : EleCrate
{
    public List<(int Column, int Row, powerUpType Kind, bool IsEffect)> Hits { get; } = [];

    public override void OnHit(in HitArgs hit) => Hits.Add((hit.column, hit.row, hit.powerup, hit.effectHit));
}
