namespace Zintaro.Lives;

/// <summary>What a player must own, by a <see cref="Ledger"/>. It outlives the program.</summary>
public sealed class Account
{
    /// <summary>Empty until the first start has given the player a stock.</summary>
    public Dictionary<propsType, int> Due { get; private set; } = [];

    /// <summary>The marks of the road's gifts that were booked.</summary>
    public int Gifts { get; set; }

    /// <summary>The most lives, as the last map knew them. A pass that adds to them is not known at the very start.</summary>
    public int MostLives { get; set; }

    public bool HasPass { get; set; }

    /// <summary>Whether one life may come back before its time.</summary>
    public bool HasSpareLife { get; set; }

    /// <summary>The most and the least seconds that may have gone into lives which have not come back yet.</summary>
    public (double Most, double Least) Waited { get; set; }

    /// <summary>The most seconds that may have gone into the tower's lives which have not come back yet.</summary>
    public double TowerWaited { get; set; }

    /// <summary>The level over which the program was killed, until the next start has booked it.</summary>
    internal Ledger.Win? Won { get; set; }

    /// <summary>The clock at the last booking.</summary>
    public DateTime Time { get; set; }

    public Account Copy()
    {
        var copy = (Account)MemberwiseClone();
        copy.Due = new(Due);
        return copy;
    }

    public override string ToString() =>
        string.Join(", ", Due.Where(static due => due.Value > 0).Select(static due => $"{due.Value} {due.Key}"));
}
