using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Hides cells until it has been given enough of one item.</summary>
public class EleGhostWall : EleBase
{
    /// <summary>What it collects.</summary>
    public N_ItemConfig? targetItemConfig { get; set; }

    /// <summary>How many of them are still to be sent.</summary>
    public int needCollectNum { get; set; }

    /// <summary>Where they land.</summary>
    public SceneObject collectItemPos { get => field ?? Object; set; }

    public bool CheckTarget(N_ItemConfig destoryItem) => destoryItem.itemType == targetItemConfig?.itemType;

    /// <summary>One has arrived.</summary>
    public virtual void CollectItem()
    {
    }

    /// <summary>The colour of what it collects, if that is a jewel.</summary>
    public jewelColor GetJewelColor() => jewelColor.NONE;

    public virtual void Init(int m, int n, N_ItemConfig record) => itemConfig = record;
}
