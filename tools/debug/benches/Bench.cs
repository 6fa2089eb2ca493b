namespace ZintaroTools;

/// <summary>Fires at targets again and again, outside any level, for whoever works on an effect.</summary>
public abstract class Bench(string shot) : Component
{
    public Template? effPrefab { get => field ??= World.Templates.Find(shot); set; }

    public Template? targetPrefab { get => field ??= World.Templates.Find(BenchEffect.Target); set; }

    /// <summary>The shots of a volley.</summary>
    public int taretCount { get; set; } = 5;

    /// <summary>The seconds between two volleys.</summary>
    public float spawnInterval { get; set; } = 1;

    /// <summary>The seconds between two shots of a volley.</summary>
    public float shootInterval { get; set; } = 0.4f;

    public float cd { get; private set; }

    /// <summary>The targets of the last volley. Each volley has a list of its own, as it may outlast the start of the next.</summary>
    public List<SceneObject> targets { get; protected set; } = [];

    protected abstract void Fire();

    protected void CountDown()
    {
        if (cd > 0)
        {
            cd -= Clock.Step;
            return;
        }

        Fire();
        cd = spawnInterval;
    }

    protected List<SceneObject> PlaceTargets(int least, int most, float z) => [.. Enumerable.Range(0, taretCount).Select(_ =>
        SceneObject.From(targetPrefab, at: new(World.Sparkle.Range(least, most + 1), World.Sparkle.Range(least, most + 1), z))!)];
}
