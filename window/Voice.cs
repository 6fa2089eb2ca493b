using Microsoft.Xna.Framework.Audio;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>What is heard of one playing of a source.</summary>
sealed class Voice
{
    readonly SoundEffectInstance _heard;
    readonly MusicFeed? _music;
    readonly int _play;

    public Voice(SoundSource source, MusicFeed? music)
    {
        Source = source;
        Clip = source.Clip!;
        _music = music;
        _play = source.Plays;
        _heard = music?.Heard ?? Wave(Clip).CreateInstance();
        _heard.IsLooped = source.Loop && music is null;
        music?.TopUp();
        _heard.Volume = source.Loudness;
        _heard.Play();
    }

    public SoundSource Source { get; }

    public SoundClip Clip { get; }

    /// <summary>Takes over what has changed; false when the sound is over.</summary>
    public bool Follow(bool paused)
    {
        // World and device come to the end of a sound at different times, as either may be late: it is over when both have.
        var isEndless = _heard.IsLooped || _music is not null;
        var stopped = Source.Plays != _play || Source is { IsPlaying: false, Position: 0 } || !Source.IsPlaying && isEndless;
        if (stopped || !Source.IsPlaying && _heard.State == SoundState.Stopped)
        {
            Stop();
            return false;
        }

        _music?.TopUp();
        _heard.Volume = Source.Loudness;
        if (paused && _heard.State == SoundState.Playing)
            _heard.Pause();
        else if (!paused && _heard.State == SoundState.Paused)
            _heard.Resume();
        return true;
    }

    public void Stop()
    {
        _heard.Dispose();
        _music?.Dispose();
    }

    static SoundEffect Wave(SoundClip clip)
    {
        if (clip.Device is SoundEffect wave)
            return wave;
        var samples = clip.Samples!;
        clip.Device = wave = new SoundEffect(samples.Bytes, samples.Rate, (AudioChannels)samples.Channels);
        if (clip.Reader is not null)
            clip.Samples = null;
        return wave;
    }
}
