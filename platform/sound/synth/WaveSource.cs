namespace Zintaro.Platform;

/// <summary>What makes an instrument sound: something that is struck, a wave, or breath.</summary>
enum WaveSource
{
    Bar,
    Sine,
    Triangle,
    Saw,
    Noise,
}
