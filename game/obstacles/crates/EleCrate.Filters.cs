namespace VoZurovaRevevo.Triple;

/// <content>
/// The reasons for which a hit does not count. Each answers true when the hit ends there.
/// The kinds differ on purpose in which of them they ask, and in what order; view, rope and cover are in <see cref="Block"/>.
/// </content>
public partial class EleCrate
{
    public override bool IsCoolingDown => hitCooldown > 0 && curHitCooldown > 0;

    /// <summary>The strike that broke a boulder does not hit its parts.</summary>
    protected bool IsOwnStrike(in HitArgs hit) => hit.IsStrike && hit.mortalStrikeIndex == createdByRocketGunIndex;

    /// <summary>An effect hits once, however many of the cells it reaches.</summary>
    protected bool IsKnownEffect(in HitArgs hit) => hit.HasEffectNumber && effectHitCache.IsExist(hit.effHitIndex);

    /// <summary>An effect that has hit before, or a plain hit during the cool-down.</summary>
    protected bool IsRepeat(in HitArgs hit) => hit.HasEffectNumber ? IsKnownEffect(hit) : IsCoolingDown && !hit.IsStrike;

    /// <summary>A special piece that passes over it hits whatever its colour.</summary>
    protected bool IsWrongColor(in HitArgs hit) =>
        ColorSensitive && !hit.DirectDestruction && (hit.neighborHit || hit.powerup == powerUpType.NONE) && hit.jewel?.color != Object.Tag;

    /// <summary>Without <see cref="AllowNeighborHit"/>, only a mover hits from the side.</summary>
    protected bool IsRefusedNeighbor(in HitArgs hit) =>
        hit is { neighborHit: true, DirectDestruction: false } && !AllowNeighborHit && (hit.powerup == powerUpType.NONE || hit.jewel is not null);

    /// <summary>Gives the hit to the chain or cirrus on top, as a plain one.</summary>
    protected bool LayerTakes(in HitArgs hit)
    {
        if (Layer is not { } layer)
            return false;
        layer.OnHit(new HitArgs { jewel = hit.jewel, neighborHit = hit.neighborHit, powerup = hit.powerup, DirectDestruction = hit.DirectDestruction });
        return true;
    }

    /// <summary>Notes an effect for <see cref="IsKnownEffect"/>.</summary>
    protected void RememberEffect(in HitArgs hit)
    {
        if (hit.HasEffectNumber)
            effectHitCache.Add(hit.effHitIndex);
    }
}
