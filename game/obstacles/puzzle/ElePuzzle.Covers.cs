namespace VoZurovaRevevo.Triple;

/// <content>A cirrus or a chain on a piece takes all hits until it is gone.</content>
public sealed partial class ElePuzzle
{
    /// <summary>What lies on it; it stays set when that has broken.</summary>
    public SceneObject? Child { get; private set; }

    public Template? ChainPrefab { get; set; }

    public Template? ChainLockPrefab { get; set; }

    public Template? SwitchPrefab { get; set; }

    /// <summary>What lies on it, while there is something.</summary>
    public EleCrate? Cover => Child.Alive()?.Get<EleCrate>();

    public override void SetLocation(int column, int row)
    {
        base.SetLocation(column, row);
        Cover?.SetLocation(column, row);
    }

    /// <summary>The cirrus asks for the piece's colour, and a piece has none: only the blast of a special piece cuts it.</summary>
    public override void AddCirrus(Block pCrate, int lev)
    {
        if (!StaysBare)
            PutOn(pCrate.Object, colorSensitive: true);
    }

    public void AddChain() => AddLayers(ChainPrefab);

    public void AddChainLock() => AddLayers(ChainLockPrefab);

    void AddLayers(Template? template)
    {
        if (!StaysBare)
            PutOn(SceneObject.From(template), colorSensitive: false);
    }

    void PutOn(SceneObject? made, bool colorSensitive)
    {
        if (made?.Get<EleCrate>() is not { } lowest)
            return;
        Child = made;
        lowest.LieOn(this, allowNeighborHit: true, colorSensitive);
    }
}
