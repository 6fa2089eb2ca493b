namespace VoZurovaRevevo.Triple;

/// <content>Effects that others must wait for or hide.</content>
public sealed partial class PoolManager
{
    readonly HashSet<SceneObject> _flyTargetEffects = [];
    readonly HashSet<SceneObject> _starFlyEffects = [];

    public SceneObject? GetPooledDustEffect() => EngineAssetManager.Instance.GetSceneObject("dustPrefab", getFromPool: true);

    public SceneObject? GetPooledThunderbolt() => EngineAssetManager.Instance.GetSceneObject("thunderbolt", getFromPool: true);

    /// <summary>A bomb of that colour that trembles before it goes off. It sleeps until the caller wakes it.</summary>
    public SceneObject? GetJewelBombForwardShakeEffect(string color)
    {
        var effect = EngineAssetManager.Instance.GetSceneObject("BombForwardShake", getFromPool: true);
        effect?.Get<QvChangeSpriteColor>()?.ChagnePic(color);
        return effect;
    }

    /// <summary>The thing that flies from a cell to its target in the header: plain, a bird, or a part of a puzzle.</summary>
    public SceneObject? GetFlyTargetEffect() => Remember("flyTargetEffect");

    /// <inheritdoc cref="GetFlyTargetEffect"/>
    public SceneObject? GetFlyTargetEffect2() => Remember("birdFlyTargetEffect");

    /// <inheritdoc cref="GetFlyTargetEffect"/>
    public SceneObject? GetFlyTargetEffect3() => Remember("puzzleFlyTargetEffect");

    /// <summary>Whether something still flies to the header.</summary>
    public bool IsHaveShowFlyTarget()
    {
        _flyTargetEffects.RemoveWhere(static effect => effect.IsDestroyed);
        foreach (var effect in _flyTargetEffects)
            if (effect.IsActive)
                return true;
        return false;
    }

    public void AddStarFlyEffect(SceneObject effect) => _starFlyEffects.Add(effect);

    /// <summary>Hides the stars that fly to the score.</summary>
    public void HideStarFlyEffect()
    {
        foreach (var effect in _starFlyEffects)
            effect.Active = false;
        _starFlyEffects.Clear();
    }

    void AddFlyTargetEffect(SceneObject effect) => _flyTargetEffects.Add(effect);

    SceneObject? Remember(string key)
    {
        var effect = EngineAssetManager.Instance.GetSceneObject(key, getFromPool: true);
        if (effect is not null)
            AddFlyTargetEffect(effect);
        return effect;
    }
}
