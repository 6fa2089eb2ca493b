/// <content>Sounds with a rule of their own.</content>
public sealed partial class SoundManager
{
    /// <summary>Seconds of game time between two landings in one column or one row.</summary>
    const float timeinterval = 0.6f;

    /// <summary>The steps on which the matches of a turn climb.</summary>
    const int TockSoundNum = 8;

    const int ColoringSounds = 4;
    const int DragonSource = 5;

    readonly Dictionary<int, double> SoundColumnTimes = [];
    readonly Dictionary<int, double> SoundRowTimes = [];
    int randomsoundseed;

    public SoundSource TockSound { get; private set; } = null!;
    public SoundSource JewelPopSound { get; private set; } = null!;
    public SoundSource WheelRotateSound { get; private set; } = null!;

    public void PlayJewelLandSound(int column, int row)
    {
        if (!IsOpenSound || IsRecent(SoundColumnTimes, column) || IsRecent(SoundRowTimes, row))
            return;
        SoundColumnTimes[column] = SoundRowTimes[row] = Clock.Now;
        Play(TockSound, "jewelLandSound");

        bool IsRecent(Dictionary<int, double> times, int line) => times.TryGetValue(line, out var last) && Clock.Now - last < timeinterval;
    }

    /// <summary>Plays the match of a turn, each a step higher than the one before.</summary>
    public void PlayJewelPopSound()
    {
        var board = QvMapData.Instance;
        if (IsOpenSound && board.gameMode != GameEnum.GameModes.ShowTime)
            Play(JewelPopSound, $"jewelCombo{board.ComboCount % TockSoundNum}");
    }

    /// <summary>Plays one of several, never the same twice in a row.</summary>
    public void Play_DYEColoring_Sound()
    {
        randomsoundseed = (randomsoundseed + World.Sparkle.Range(1, ColoringSounds)) % ColoringSounds;
        Once($"DYEColoringSound{randomsoundseed}");
    }

    /// <summary>Plays the dragon's sound, and never cuts it short to begin it anew.</summary>
    public void TargetBombAudio()
    {
        var source = audioSources[DragonSource];
        if (!IsOpenSound)
            return;
        source.Clip = World.Sounds.Clip("DragonShowSound");
        if (!source.IsPlaying)
            source.Play();
    }

    /// <summary>The wheel checks no switch; the overall volume silences it.</summary>
    public void PlayWheelRotateSound() => Play(WheelRotateSound, "UILuckyWheel");

    public void PlayStarSound(int index)
    {
        if (index is >= 0 and < 3)
            EventSystem.Instance.PlaySound($"UI_Star{index + 1}Sound");
    }

    public void PlayStarSound2(int index)
    {
        if (index is >= 0 and < 3)
            Once($"StarSound2_{index}");
    }

    public void PlayCreateFireSound(int index)
    {
        if (index is 0 or 1)
            InPool($"Blocs_CreateFire_{index + 1}");
    }

    public void CollectTargetAudio()
    {
        if (IsOpenSound)
            EventSystem.Instance.PlaySound("collectTarget");
    }
}
