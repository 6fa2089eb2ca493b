namespace ZintaroTools;

/// <summary>Where a list of elements comes from: the palette, a cell of the board, or a brush of the designer's.</summary>
public enum SelCellInfoType { tool = 0, game = 1, userdefine = 2 }
