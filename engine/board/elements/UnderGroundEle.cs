namespace VoZurovaRevevo.Triple;

/// <summary>Something that lies under the piece of a cell.</summary>
public abstract class UnderGroundEle : EleBase
{
    public itemType itemType { get; set; }
    public int column { get; set; }
    public int row { get; set; }
    public bool inView { get; set; } = true;
    public int HitLives { get; set; } = 1;

    /// <summary>Sets the element up from its record and the first extra value of its cell.</summary>
    public virtual void OnItemCreate(N_ItemConfig itemConfig, itemType itemType, int dynamicValue)
    {
    }

    /// <summary>The jewel above was hit.</summary>
    public virtual void OnHit(Qv_Jewel jewel, powerUpType powerup)
    {
    }

    /// <inheritdoc cref="Block.GetEleTargetNumAndType"/>
    public virtual void GetEleTargetNumAndType(ref int targetNum, ref TargetType targetType)
    {
    }
}
