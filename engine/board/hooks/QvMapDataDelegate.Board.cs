namespace VoZurovaRevevo.Triple;

/// <content>What is in a cell, and what may come into it.</content>
public sealed partial class QvMapDataDelegate
{
    /// <summary>Whether a piece may fall or be thrown into the cell: nothing is there, and nothing is on its way.</summary>
    public Func<int, int, bool> IsCellEmpty { get; set; } = null!;

    /// <summary>Whether a cover shields the cell.</summary>
    public Func<int, int, bool> IsBeCover { get; set; } = null!;

    /// <summary>Whether a piece can still fall into the cell from above, so that no neighbour may slide in.</summary>
    public Func<int, int, bool> GetMoveJewelInGravityPath { get; set; } = null!;

    /// <summary>Whether the piece of the cell can neither move nor be swapped.</summary>
    public Func<int, int, bool> IsCellLocked { get; set; } = null!;

    /// <summary>Whether a spawner feeds the cell.</summary>
    public Func<int, int, bool> Level_HaveSpawn { get; set; } = null!;

    /// <summary>The teleporter of the cell.</summary>
    public Func<int, int, Rec_TeleporterInfo?> Level_GetRecTeleporterInfoAtLocation { get; set; } = null!;

    public Func<int, int, bool> Level_HaveTeleporter { get; set; } = null!;

    /// <summary>False while a teleporter has a piece to move.</summary>
    public Func<bool> Level_TeleportersLanded { get; set; } = null!;

    /// <summary>Whether anything but a chain lies on the piece of the cell.</summary>
    public Func<int, int, bool> Level_IsCoverByBlock { get; set; } = null!;

    /// <summary>Whether a piece can ever come into the cell.</summary>
    public Func<int, int, bool> Level_IsCellReachable { get; set; } = null!;

    public Func<bool> Level_HaveJewelCanFall { get; set; } = null!;

    /// <summary>The level in play.</summary>
    public Func<LevelData> getCurrentLevelData { get; set; } = null!;

    /// <summary>The rules of the level in play.</summary>
    public Func<Level?> GetLevelHander { get; set; } = null!;
}
