namespace VoZurovaRevevo.Triple;

/// <content>Chains and cirrus on top of a crate. Each layer is a crate itself, in no grid, and takes all hits until it is gone.</content>
public partial class EleCrate
{
    /// <summary>The layer on top of this one; it stays set when that has broken.</summary>
    public SceneObject? Child { get; set; }

    /// <summary>The crate that this layer lies on.</summary>
    public SceneObject? Parent { get; set; }

    public Template? ChainPrefab { get; set; }

    /// <summary>Two layers: a chain, and a lock on it.</summary>
    public Template? ChainLockPrefab { get; set; }

    /// <summary>The layer on top, while there is one.</summary>
    public EleCrate? Layer => Child.Alive()?.Get<EleCrate>();

    public override void SetLocation(int column, int row)
    {
        base.SetLocation(column, row);
        Layer?.SetLocation(column, row);
    }

    public override void AddCirrus(Block pCrate, int lev) => PutOn(pCrate.Object);

    public void AddChain() => PutOn(SceneObject.From(ChainPrefab));

    public void AddChainLock() => PutOn(SceneObject.From(ChainLockPrefab));

    void PutOn(SceneObject? made)
    {
        if (made?.Get<EleCrate>() is not { } lowest)
            return;
        made.SetParent(Object, keepWorldPlace: false);
        made.LocalPosition = default;
        (Child, lowest.Parent) = (made, Object);
        lowest.SetLocation(column, row);
        if (boulder is not null)
            lowest.spriteRenderer?.Sprite = boulder.BigChainSprite;
        for (var layer = lowest; layer is not null; layer = layer.Layer)
            (layer.Object.Tag, layer.AllowNeighborHit, layer.ColorSensitive) = (Object.Tag, AllowNeighborHit, ColorSensitive);
    }
}
