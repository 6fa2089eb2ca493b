namespace VoZurovaRevevo.Triple;

/// <summary>Anything that stands on a cell. It has its own copy of its catalogue record.</summary>
public abstract class EleBase : Component
{
    N_ItemConfig? _itemConfig;

    /// <summary>The element's own record. What is set is copied; null clears it.</summary>
    public N_ItemConfig? itemConfig
    {
        get => _itemConfig;
        set
        {
            if (value is null)
                _itemConfig = null;
            else
                CloneItemConfig(value);
        }
    }

    /// <summary>Where the element is drawn, relative to its cell.</summary>
    public virtual Vector3 GetDisplayOffset() => Vector3.Zero;

    /// <summary>Copies a record into the element's own.</summary>
    protected virtual void CloneItemConfig(N_ItemConfig config)
    {
        _itemConfig ??= ItemConfigFactory.CreateItemConfig((int)config.itemType);
        _itemConfig.CopyData(config);
    }
}
