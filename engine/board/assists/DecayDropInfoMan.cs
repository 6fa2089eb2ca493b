namespace VoZurovaRevevo.Triple;

/// <summary>Lets some cells drop one colour several times in a row, for a player who keeps failing.</summary>
public sealed class DecayDropInfoMan
{
    public void Init()
    {
    }

    /// <summary>Begins to help, in the way of that round.</summary>
    public void Set(int round)
    {
    }

    /// <summary>The player made a move.</summary>
    public void Move()
    {
    }

    /// <summary>The colour that a cell drops, for the one that was drawn.</summary>
    public string Drop(int col, int row, string colorStr) => colorStr;
}
