namespace Zintaro.Platform;

/// <summary>The wave of a sound: 16 bits a sample, low byte first, left and right by turns when there are two channels.</summary>
public sealed record SoundSamples(byte[] Bytes, int Rate, int Channels)
{
    const int BytesPerSample = 2;

    public float Length => (float)Bytes.Length / (BytesPerSample * Channels * Rate);
}
