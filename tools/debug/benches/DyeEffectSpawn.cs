namespace ZintaroTools;

/// <summary>Fires volleys of dye shots at random cells.</summary>
public sealed class DyeEffectSpawn() : Bench(DyeEffectMove.Key)
{
    public Vector3 pos { get; set; }

    public IEnumerator<Wait> Shoot(List<SceneObject> volley)
    {
        foreach (var target in volley)
        {
            if (SceneObject.From(effPrefab, at: pos)?.Get<DyeEffectMove>() is { } shot)
                StartRoutine(Fly(shot, target));
            yield return Wait.Seconds(shootInterval);
        }
    }

    protected override void OnStep() => CountDown();

    protected override void Fire() => StartRoutine(Shoot(targets = PlaceTargets(least: 0, most: 6, z: -1)));

    static IEnumerator<Wait> Fly(DyeEffectMove shot, SceneObject target)
    {
        yield return Wait.Run(shot.FlyTo(target.Position with { Z = 0 }, "red"));
        shot.Object.Destroy();
        target.Destroy();
    }
}
