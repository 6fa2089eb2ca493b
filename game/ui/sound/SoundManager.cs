/// <summary>Plays the sounds of the game by the names of what happens.</summary>
public sealed partial class SoundManager : MonoSingleton<SoundManager>
{
    const int PoolSize = 7;
    const int FullVolume = 100;

    readonly SoundSource[] audioSources = new SoundSource[PoolSize];

    public static SoundManager current => Instance;

    public bool IsOpenMusic { get; private set; }

    public bool IsOpenSound { get; private set; }

    /// <summary>From 0 to 100.</summary>
    public int SoundVolume { get; private set; } = FullVolume;

    /// <summary>For those who play it with <see cref="PlaySound(SoundClip?)"/> at their own time.</summary>
    public SoundClip? CoinSound => World.Sounds.Clip("CoinSound");

    /// <inheritdoc cref="CoinSound"/>
    public SoundClip? collectTarget => World.Sounds.Clip("collectTarget");

    float Volume => (float)SoundVolume / FullVolume;

    /// <summary>Takes up the player's switch, also for sounds that ask nobody.</summary>
    public void UpdateSoundOn()
    {
        IsOpenSound = PlayerSwitch.IsOn(PlayerSwitch.Sound);
        World.Sounds.Volume = IsOpenSound ? 1 : 0;
    }

    public void UpdateMusicOn() => IsOpenMusic = PlayerSwitch.IsOn(PlayerSwitch.Music);

    /// <summary>Takes a new volume for all sounds that begin from now on; <see cref="SetSoundVolume"/> brings it to the others.</summary>
    public void SetMusicVolume(int value) => SoundVolume = Math.Clamp(value, 0, FullVolume);

    /// <summary>Brings all sources to <see cref="SoundVolume"/>; the argument is not used.</summary>
    public void SetSoundVolume(int value)
    {
        TockSound.Volume = JewelPopSound.Volume = WheelRotateSound.Volume = Volume;
        foreach (var source in audioSources)
            source.Volume = Volume;
    }

    /// <summary>Plays a sound once, whatever else is heard.</summary>
    public void PlaySound(SoundClip? clip) => PlaySound(clip, 1);

    public void PlaySound(SoundClip? clip, float volume)
    {
        if (IsOpenSound)
            World.Sounds.Play(clip, Volume * volume);
    }

    public void PlaySingleSound(SoundClip? clip) => PlaySound(clip);

    public void PlayMusic(SoundClip? clip) => PlaySound(clip);

    /// <summary>Plays a sound from its start, even if it is already playing. When too many others do, it is left out.</summary>
    public void PlayOnAudioSource(SoundClip? clip)
    {
        if (!IsOpenSound || clip is null)
            return;
        var source = Array.Find(audioSources, source => source.Clip == clip) ?? Array.Find(audioSources, static source => !source.IsPlaying);
        if (source is null)
            return;
        source.Clip = clip;
        source.Play();
    }

    /// <inheritdoc cref="PlayOnAudioSource(SoundClip?)"/>
    /// <param name="index">Not used: the pool chooses its source.</param>
    public void PlayOnAudioSource(SoundClip? clip, int index) => PlayOnAudioSource(clip);

    protected override void Init()
    {
        PlayerSwitch.Prepare();
        for (var i = 0; i < PoolSize; i++)
            audioSources[i] = World.Sounds.NewSource();
        TockSound = World.Sounds.NewSource();
        JewelPopSound = World.Sounds.NewSource();
        WheelRotateSound = World.Sounds.NewSource();
        SetSoundVolume(SoundVolume);
        UpdateSoundOn();
        UpdateMusicOn();
    }

    void Play(SoundSource source, string sound)
    {
        source.Clip = World.Sounds.Clip(sound);
        source.Play();
    }

    void Once(string sound) => PlaySound(World.Sounds.Clip(sound));

    void InPool(string sound) => PlayOnAudioSource(World.Sounds.Clip(sound));
}
