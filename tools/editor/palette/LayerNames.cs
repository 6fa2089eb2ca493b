namespace ZintaroTools;

/// <summary>What the designer is told of a layer.</summary>
public static class LayerNames
{
    /// <summary>The name of its tab.</summary>
    public static string Of(itemDataType layer) => ItemTreeConfig.treeInfoList.Find(tab => tab.dataType == layer).dataName ?? $"{layer}";

    public static string ContentsOf(itemDataType layer) => layer switch
    {
        itemDataType.fixBackground => "The shape of the board: cells and holes",
        itemDataType.middileJewel => "Jewels, and what stands in their place",
        itemDataType.topJewel => "Chains, clouds and leaves over a piece",
        itemDataType.jewelDecorate => "Ice around a jewel",
        itemDataType.bottomJewel => "Ice and sewage below the pieces",
        itemDataType.underground => "Lawn, and penguins below the ice",
        itemDataType.cover => "Ghost walls, dragged to their size, and bosses",
        itemDataType.drop => "Where pieces come in, and eggs leave",
        itemDataType.trans => "Teleporters, in pairs",
        itemDataType.gravity => "Where pieces fall. An arrow shows how they come into its cell. The eye of this layer shows them",
        itemDataType.conveyor => "Belts, which move on after each turn. An arrow shows how pieces come into its cell, also in a bend",
        itemDataType.jumperline => "The ways of snails (1 to 4) and the squirrel (5)",
        itemDataType.ropeVertical => "Ropes on the right edge of a cell",
        itemDataType.ropeHorizontal => "Ropes on the upper edge of a cell",
        itemDataType.target => "Pick one, then click a target slot below the board",
        _ => "",
    };
}
