using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Chooses colours of new pieces so that they form a match when they land, for a player who needs help.</summary>
public sealed class Qv_JewelDropManager
{
    /// <summary>Plans the next pieces, if help is asked for.</summary>
    public void SetDrop()
    {
    }

    /// <summary>The planned colour of the next piece that comes in at a cell; NONE when nothing is planned.</summary>
    public jewelColor DropJewelInSatck(int col, int row) => jewelColor.NONE;

    /// <summary>Ticks a special piece off that was asked for; false when it was not.</summary>
    public bool DelPowerUpNeedDrop(powerUpType type) => false;

    /// <summary>Forgets where a piece was sent.</summary>
    public void Forget(Qv_Jewel jewel)
    {
    }
}
