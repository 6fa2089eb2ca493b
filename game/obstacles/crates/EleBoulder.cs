namespace VoZurovaRevevo.Triple;

/// <summary>Makes a crate of two by two cells break into four small ones.</summary>
public sealed class EleBoulder : Component
{
    /// <summary>The picture of a layer that lies on it.</summary>
    public Sprite? BigChainSprite { get; set; }

    /// <summary>Its own id in the catalogue.</summary>
    public int itemid { get; set; } = -1;

    /// <summary>The id of what it breaks into.</summary>
    public int createItemId { get; set; } = -1;

    public void BoulderDestroy(int column, int row, int mortalStrikeIndex, LoopArray effHitCache)
    {
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_BOULDER_DESTROY,
            new BrokenBoulder(column, row, mortalStrikeIndex, effHitCache, itemid, createItemId));
        Object.Destroy();
    }
}
