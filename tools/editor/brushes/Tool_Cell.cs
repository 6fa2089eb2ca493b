namespace ZintaroTools;

/// <summary>The elements of a cell or of a brush, one for each layer.</summary>
public sealed record Tool_Cell(int id, bool isUserDefine)
{
    public Dictionary<itemDataType, Tool_Item> itemDict { get; } = [];
}
