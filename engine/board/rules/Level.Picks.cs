namespace VoZurovaRevevo.Triple;

/// <content>Draws pieces for boosters, effects and obstacles.</content>
public sealed partial class Level
{
    /// <summary>The chance, in percent, that one of the picks lies beside an earlier one.</summary>
    const int ChanceOfNeighbour = 25;

    static Rng Random => World.Current.Random;

    /// <summary>The colour of any plain jewel; blue when there is none.</summary>
    public string GetRandomJewelColor() => Draw(PlainJewels(jewel => jewel.canBeAttackByWindmill))?.color ?? "blue";

    public Qv_Jewel? GetRandomNonePowerUpJewel() => Draw(PlainJewels(jewel => jewel is { IsButterflyAttack: false, IsBomb: false }));

    /// <summary>A plain jewel that can move.</summary>
    public Qv_Jewel? GetRandomNonePowerUpJewelWithoutChain() => Draw(PlainJewels(jewel => !jewel.IsBomb && !jewel.IsLocked()));

    public Qv_Jewel? GetRandomPowerUpJewel() =>
        Draw(Jewels(jewel => jewel is { PowerUp: >= powerUpType.LINE and <= powerUpType.DYE, IsButterflyAttack: false }));

    /// <summary>Plain jewels to become special ones, spread over the board unless told otherwise; all of them when they are few.</summary>
    public List<PropsTargetJewel> GetRandomNonePowerUpJewelList(int number, bool noSection)
    {
        var candidates = JewelsWithoutIce([]);
        if (candidates.Count < number)
            return candidates.ConvertAll(jewel => new PropsTargetJewel(jewel));

        var picked = new List<PropsTargetJewel>(number);
        for (var i = 0; i < number; i++)
        {
            if (noSection)
            {
                picked.Add(new PropsTargetJewel(TakeAny(candidates)));
                continue;
            }

            var slice = candidates.Count / number;
            var end = i == number - 1 ? candidates.Count : (i + 1) * slice;
            picked.Add(new PropsTargetJewel(candidates[Random.Range(i * slice, end)]));
        }

        return picked;
    }

    /// <summary>Plain jewels that are no neighbours of each other as long as there are such, but for the one that <see cref="ChanceOfNeighbour"/> may let through.</summary>
    public List<PropsTargetJewel> GetRandomNonePowerUpJewelListAvoidClose(int num)
    {
        var picked = new List<PropsTargetJewel>(num);
        var candidates = JewelsWithoutIce([]);
        // A booster that lands behind a boss or a wall would seem to be lost.
        candidates.RemoveAll(jewel => IsBeCover(jewel.column, jewel.row));
        // So would one in a corner where nothing can be swapped.
        if (candidates.FindAll(HasMovableNeighbour) is var useful && useful.Count >= num)
            candidates = useful;
        var close = new List<Qv_Jewel>();
        var mayTakeClose = Random.Range(0, 100) < ChanceOfNeighbour;
        while (picked.Count < num && candidates.Count > 0)
        {
            var takesClose = mayTakeClose && close.Count > 0;
            mayTakeClose &= !takesClose;
            var jewel = TakeAny(takesClose ? close : candidates);
            picked.Add(new PropsTargetJewel(jewel));
            for (var i = candidates.Count - 1; i >= 0; i--)
            {
                var other = candidates[i];
                if (Math.Abs(other.column - jewel.column) + Math.Abs(other.row - jewel.row) != 1)
                    continue;
                close.Add(other);
                candidates.RemoveAt(i);
            }
        }

        while (picked.Count < num && close.Count > 0)
            picked.Add(new PropsTargetJewel(TakeAny(close)));
        return picked;
    }

    /// <summary>Adds all that <see cref="GetRandomNonePowerUpJewelList"/> chooses from to a list, and allocates nothing.</summary>
    public List<Qv_Jewel> JewelsWithoutIce(List<Qv_Jewel> found) => Jewels(static jewel => IsPlain(jewel) && jewel is { iceShellLevel: 0, IsBomb: false }, found);

    /// <summary>The cells of a square around a cell, as far as they lie on the board.</summary>
    public List<QvVector2Int> GetBombSquarePos(int c, int r, int lenghtOfSide) => QvMapData.Instance.GetBombSquarePos(c, r, lenghtOfSide);

    bool HasMovableNeighbour(Qv_Jewel jewel)
    {
        foreach (var (dx, dy) in Sides)
            if (GetJewelInView(jewel.column + dx, jewel.row + dy) is { } other && IsMovable(other))
                return true;
        return false;
    }

    static T? Draw<T>(List<T> candidates) where T : class => candidates.Count == 0 ? null : candidates[Random.Range(0, candidates.Count)];

    static T TakeAny<T>(List<T> candidates)
    {
        var at = Random.Range(0, candidates.Count);
        var taken = candidates[at];
        candidates.RemoveAt(at);
        return taken;
    }

    /// <summary>The visible pieces of that kind, column by column.</summary>
    List<Qv_Jewel> Jewels(Predicate<Qv_Jewel> fits, List<Qv_Jewel>? found = null)
    {
        found ??= [];
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                if (GetJewelInView(column, row) is { } jewel && fits(jewel))
                    found.Add(jewel);
        return found;
    }

    List<Qv_Jewel> PlainJewels(Predicate<Qv_Jewel> fits) => Jewels(jewel => IsPlain(jewel) && fits(jewel));

    static bool IsPlain(Qv_Jewel jewel) => jewel is { PowerUp: powerUpType.NONE, IsDirt: false } && !jewel.IsSpecialJewel();
}
