using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Drops new pieces into its cell.</summary>
public partial class Spawn
{
    public int col { get; private set; }
    public int row { get; private set; }

    /// <summary>Where the pieces of the cell fall.</summary>
    public eleDir dir { get; set; }

    /// <summary>Whether the player sees the spawner.</summary>
    public bool show { get; private set; }

    /// <summary>What the player sees of it.</summary>
    public SceneObject? go { get; set; }

    /// <summary>What the level's file says that it drops.</summary>
    public SpawnConfig config { get; private set; } = new();

    public void Set(int pCol, int pRow, SpawnConfig spawnConfig)
    {
        (col, row, show, config) = (pCol, pRow, spawnConfig.show, spawnConfig);
    }
}
