namespace ZintaroEngine;

/// <summary>Holds the records of one table.</summary>
public interface ITableMan
{
    /// <summary>The table's name among the shipped files.</summary>
    string File { get; }

    /// <summary>What ended the table early, and the row before which it ended, counted from 0.</summary>
    (int Row, string Reason)? Fault { get; }
}
