namespace VoZurovaRevevo.Triple;

/// <summary>A piece that falls: a jewel, or what moves like one.</summary>
public class Qv_Jewel : EleBase
{
    /// <summary>The name of the colour.</summary>
    public string color { get; set; } = "";

    public int column { get; set; }
    public int row { get; set; }

    /// <summary>Whether the part of the board is shown that the piece lies on.</summary>
    public bool inView_mulDiaply { get; set; } = true;

    /// <summary>Whether something flies to the piece that an obstacle threw.</summary>
    public bool isEjecting { get; set; }

    /// <summary>Whether the player can see and hit the piece.</summary>
    public bool inView => inView_mulDiaply && !QvMapData.Instance.IsBehindGhostWall(column, row);

    /// <summary>The thickness of the ice around the piece.</summary>
    public int iceShellLevel { get; protected set; }

    /// <summary>Whether the piece can neither move nor be swapped.</summary>
    public bool IsLocked() => iceShellLevel > 0 || QvMapDataDelegate.Instance.IsCellLocked(column, row);

    /// <summary>Whether an obstacle may turn the piece into one of another colour.</summary>
    public virtual bool CanBeTrophyTarget(string trophyColor) => color != trophyColor && !isEjecting;
}
