namespace VoZurovaRevevo.Core;

/// <summary>Has the sounds of the board played or stopped, with the next tick.</summary>
public static class SoundEvents
{
    /// <summary>Plays a sound from its start, even when it plays already.</summary>
    public static void PlaySound(this EventSystem events, string key) => events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY, key);

    /// <summary>Plays a sound, unless it plays already.</summary>
    public static void PlaySolo(this EventSystem events, string key) => events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY_SOLO, key);

    /// <inheritdoc cref="PlaySolo(EventSystem, string)"/>
    public static void PlaySolo(this EventSystem events, SoundClip clip) => events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_CLIP, clip);

    /// <summary>Plays a sound beside copies of it that play already.</summary>
    public static void PlayRepeat(this EventSystem events, string key) => events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY_REPEAT, key);

    /// <summary>Plays a sound until it is stopped.</summary>
    public static void PlayLoop(this EventSystem events, string key) => events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY_LOOP, key);

    /// <summary>Fades a sound out.</summary>
    public static void StopSound(this EventSystem events, string key) => events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY_STOP, key);
}
