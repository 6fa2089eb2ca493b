using Microsoft.Xna.Framework.Audio;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>Makes a world's sounds audible. On a machine without a sound device it stays silent.</summary>
sealed class Speaker(Log log) : IDisposable
{
    readonly List<Voice> _voices = [];
    bool _hasDevice = true;

    /// <summary>Brings what is heard in line with what plays.</summary>
    public void Follow(Sounds sounds, bool paused)
    {
        if (!_hasDevice)
            return;
        for (var i = _voices.Count - 1; i >= 0; i--)
            if (!_voices[i].Follow(paused || sounds.Paused))
                _voices.RemoveAt(i);
        // To ask for samples is to have them read.
        foreach (var name in sounds.Expected)
            _ = sounds.Clip(name) is { Device: null } clip ? clip.Samples : null;
        sounds.Expected = [];
        foreach (var source in sounds.Playing)
            if (source is { IsPlaying: true, IsDouble: false, Clip: { } clip } && (clip.OpenMusic ?? clip.Device ?? clip.Samples) is not null && !IsHeard(source))
                Start(source, clip);
    }

    public void Dispose()
    {
        foreach (var voice in _voices)
            voice.Stop();
    }

    bool IsHeard(SoundSource source)
    {
        foreach (var voice in _voices)
            if (voice.Source == source)
                return true;
        return false;
    }

    void Start(SoundSource source, SoundClip clip)
    {
        var music = clip.OpenMusic?.Invoke() is { } reader ? new MusicFeed(reader, source.Position) : null;
        if (clip.OpenMusic is not null && music is null)
            return;
        try
        {
            _voices.Add(new Voice(source, music));
            return;
        }
        catch (InstancePlayLimitException)
        {
            // More sounds than a device can play: this one waits for a place among them.
        }
        catch (NoAudioHardwareException e)
        {
            _hasDevice = false;
            log.Info($"There is no sound device, so nothing is heard. {e.Message}");
        }

        music?.Dispose();
    }
}
