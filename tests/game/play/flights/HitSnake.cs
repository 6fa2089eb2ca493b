namespace Zintaro.Tests;

/// <summary>A snake that only notes its hits; its next piece lies right of its own cell.</summary>
sealed class HitSnake : EleSnake
{
    public List<(int Column, int Row, powerUpType Kind, bool IsEffect)> Hits { get; } = [];

    public override QvVector2Int GetHitPos() => new(1, 0);

    public override void OnHit(in HitArgs hit) => Hits.Add((hit.column, hit.row, hit.powerup, hit.effectHit));
}
