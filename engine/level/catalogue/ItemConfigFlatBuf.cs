namespace ZintaroEngine;

/// <summary>One element of the catalogue as its table holds it.</summary>
public sealed class ItemConfigFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("ID:i32,DataType:i32,ItemType:i32,Lev:i32,PlaceHolder:i32,ExterndValue:i32,"
        + "IsBlock:i32,AssetIsTemplate:i32,Dynamic:i32,Icon:text,Template:text,Size:i32,OffsetID:text,DisplayOffset:text");

    public int ID => I32(0);
    public int DataType => I32(1);
    public int ItemType => I32(2);
    public int Lev => I32(3);
    public int PlaceHolder => I32(4);
    public int ExterndValue => I32(5);
    public int IsBlock => I32(6);
    public int AssetIsTemplate => I32(7);
    public int Dynamic => I32(8);
    public string? Icon => Text(9);
    public string? Template => Text(10);
    public int Size => I32(11);
    public string? OffsetID => Text(12);
    public string? DisplayOffset => Text(13);
}
