namespace ZintaroTools.Campaign;

/// <summary>How an element fills the cells that a motif gives it.</summary>
public enum Shape
{
    /// <summary>One in each cell.</summary>
    Cell,

    /// <summary>One on each 2 x 2 cells.</summary>
    Square,

    /// <summary>One on each 3 x 3 cells.</summary>
    Large,

    /// <summary>One on each rectangle.</summary>
    Rectangle,

    /// <summary>Cells that touch are one group.</summary>
    Patch,

    /// <summary>A rectangle of 2 or 3 cells each way is one picture.</summary>
    Picture,

    /// <summary>One on each two columns of a rectangle of up to three rows.</summary>
    Coil,

    /// <summary>One on each straight run.</summary>
    Line,

    /// <summary>On a side of each cell.</summary>
    Edge,

    /// <summary>At the beginning of a way, with its home at the end.</summary>
    Way,

    /// <summary>Where the pieces of the cell leave the board.</summary>
    Exit,

    /// <summary>It fills no slot: it is a trait of the whole board.</summary>
    Trait,
}
