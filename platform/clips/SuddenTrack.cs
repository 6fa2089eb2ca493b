namespace Zintaro.Platform;

/// <summary>Changes something at set times, with nothing in between.</summary>
sealed class SuddenTrack<T>(string? child, (float At, T Value)[] keys, Action<SceneObject, T> set) : Track(child, keys[^1].At)
{
    public override void Show(SceneObject target, float time)
    {
        var key = 0;
        while (key + 1 < keys.Length && keys[key + 1].At <= time)
            key++;
        set(target, keys[key].Value);
    }
}
