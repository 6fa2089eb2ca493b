namespace VoZurovaRevevo.Triple;

/// <content>What is in a cell, and what may come into it.</content>
public sealed partial class QvMapDataDelegate
{
    /// <summary>Whether a piece may fall or be thrown into the cell: nothing is there, and nothing is on its way.</summary>
    public Func<int, int, bool> IsCellEmpty { get; set; } = static (c, r) => GameManager.current?.level?.IsCellEmpty(c, r) ?? false;

    /// <summary>Whether a cover shields the cell.</summary>
    public Func<int, int, bool> IsBeCover { get; set; } = static (c, r) => GameManager.current?.level?.IsBeCover(c, r) ?? false;

    /// <summary>Whether nothing comes into the cell along its own way any more.</summary>
    public Func<int, int, bool> AllowSideMoveGravity { get; set; } =
        static (c, r) => GameManager.current?.level?.AllowSideMoveGravity(c, r) ?? false;

    /// <summary>Whether a piece can still fall into the cell from above, so that no neighbour may slide in.</summary>
    public Func<int, int, bool> GetMoveJewelInGravityPath { get; set; } = static (c, r) => GameManager.current?.level?.GetMoveJewelInGravityPath(c, r) ?? false;

    /// <summary>Whether the piece of the cell can neither move nor be swapped.</summary>
    public Func<int, int, bool> IsCellLocked { get; set; } = static (c, r) => GameManager.current?.level?.IsCellLocked(c, r) ?? false;

    /// <summary>Whether a spawner feeds the cell.</summary>
    public Func<int, int, bool> Level_HaveSpawn { get; set; } = static (c, r) => GameManager.current?.level?.HaveSpawn(c, r) ?? false;

    public Func<int, int, Rec_TeleporterInfo?> Level_GetRecTeleporterInfoAtLocation { get; set; } =
        static (c, r) => Rec_TeleporterInfo.Of(GameManager.current?.level?.GetTeleporterAtLocation(c, r));

    public Func<int, int, bool> Level_HaveTeleporter { get; set; } = static (c, r) => GameManager.current?.level?.HaveTeleporter(c, r) ?? false;

    public Func<int, int, bool> Level_HaveTeleporterEntrance { get; set; } =
        static (c, r) => GameManager.current?.level?.HaveTeleporterEntrance(c, r) ?? false;

    /// <summary>Whether eggs leave the board at the cell.</summary>
    public Func<int, int, bool> Level_IsFruitDropLayer { get; set; } =
        static (c, r) => GameManager.current?.level?.levData.GetIsGravityEnd(c, r) ?? false;

    /// <summary>False while a teleporter has a piece to move.</summary>
    public Func<bool> Level_TeleportersLanded { get; set; } = static () => GameManager.current?.level?.levData.TeleportersLanded() ?? true;

    /// <summary>Whether anything but a chain lies on the piece of the cell.</summary>
    public Func<int, int, bool> Level_IsCoverByBlock { get; set; } = static (c, r) => GameManager.current?.level?.IsCoverByBlock(c, r) ?? false;

    /// <summary>Whether a piece can ever come into the cell.</summary>
    public Func<int, int, bool> Level_IsCellReachable { get; set; } = static (c, r) => GameManager.current?.level?.IsCellReachable(c, r) ?? false;

    public Func<bool> Level_HaveJewelCanFall { get; set; } = static () => GameManager.current?.level?.HaveJewelCanFall() ?? false;

    /// <summary>The level in play.</summary>
    public Func<LevelData?> getCurrentLevelData { get; set; } = static () => GameManager.current?.level?.levData;

    /// <summary>The rules of the level in play.</summary>
    public Func<Level?> GetLevelHander { get; set; } = static () => GameManager.current?.level;
}
