using System.Runtime.InteropServices;

namespace Zintaro.Platform;

/// <summary>A smooth line through a few keys, flat at its ends and where it turns back; before the first and after the last key it holds their values.</summary>
public sealed class Curve
{
    readonly List<(float Time, float Value)> _keys;
    readonly List<float> _slopes = [];

    public Curve(params ReadOnlySpan<(float Time, float Value)> keys)
    {
        _keys = new List<(float, float)>(keys.Length);
        foreach (var (time, value) in keys)
            Add(time, value);
    }

    /// <summary>Whether straight lines join the keys.</summary>
    public bool Straight { get; init; }

    /// <summary>The time of the last key.</summary>
    public float Length => _keys.Count == 0 ? 0 : _keys[^1].Time;

    /// <summary>Puts a key in its place among the others; one at the same time is replaced.</summary>
    public Curve Add(float time, float value)
    {
        var at = _keys.Count;
        while (at > 0 && _keys[at - 1].Time >= time)
            at--;
        if (at < _keys.Count && _keys[at].Time == time)
            _keys[at] = (time, value);
        else
            _keys.Insert(at, (time, value));
        _slopes.Clear();
        for (var key = 0; key < _keys.Count; key++)
            _slopes.Add(Slope(key));
        return this;
    }

    public float At(float time)
    {
        var keys = CollectionsMarshal.AsSpan(_keys);
        if (keys.IsEmpty)
            return 0;
        if (time <= keys[0].Time)
            return keys[0].Value;
        if (time >= keys[^1].Time)
            return keys[^1].Value;

        var next = 1;
        while (keys[next].Time <= time)
            next++;
        var (from, to) = (keys[next - 1], keys[next]);
        if (from.Value == to.Value)
            return from.Value;
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        if (Straight)
            return from.Value + (to.Value - from.Value) * t;

        // A cubic that meets both keys with the slope that they have.
        var (t2, t3) = (t * t, t * t * t);
        return from.Value * (2 * t3 - 3 * t2 + 1) + to.Value * (3 * t2 - 2 * t3)
            + length * (_slopes[next - 1] * (t3 - 2 * t2 + t) + _slopes[next] * (t3 - t2));
    }

    /// <summary>Flat where the line turns back, and never so steep that it would run past a key.</summary>
    float Slope(int key)
    {
        if (key == 0 || key == _keys.Count - 1)
            return 0;
        var (before, at, after) = (_keys[key - 1], _keys[key], _keys[key + 1]);
        var coming = (at.Value - before.Value) / (at.Time - before.Time);
        var going = (after.Value - at.Value) / (after.Time - at.Time);
        return coming * going <= 0 ? 0 : 2 * coming * going / (coming + going);
    }
}
