namespace Zintaro.Tests;

/// <summary>What was heard so far, in samples of which 1 is full scale.</summary>
sealed class SoundTape
{
    /// <summary>Left and right, of effects and of music.</summary>
    readonly List<float>[] _effects = [[], []], _music = [[], []];
    int _now;

    public float[][] Effects => [.. _effects.Select(side => side.ToArray())];

    public float[][] Music => [.. _music.Select(side => side.ToArray())];

    public float[][] All => [.. Effects.Zip(Music, static (effects, music) => effects.Zip(music, static (one, other) => one + other).ToArray())];

    /// <summary>Goes on by some samples, silent until something is mixed in.</summary>
    public void Grow(int samples)
    {
        _now = _effects[0].Count;
        foreach (var side in _effects.Concat(_music))
            side.AddRange(new float[samples]);
    }

    public void Mix(ReadOnlySpan<short> wave, int channels, float gain, bool isMusic)
    {
        var sides = isMusic ? _music : _effects;
        for (var i = 0; i < wave.Length / channels; i++)
            for (var side = 0; side < sides.Length; side++)
                sides[side][_now + i] += gain * wave[i * channels + side % channels] / short.MaxValue;
    }
}
