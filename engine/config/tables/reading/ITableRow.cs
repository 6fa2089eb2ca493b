namespace ZintaroEngine;

/// <summary>A kind of row that knows the columns of its table.</summary>
public interface ITableRow
{
    static abstract TableColumns Columns { get; }
}
