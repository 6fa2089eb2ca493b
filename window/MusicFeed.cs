using Microsoft.Xna.Framework.Audio;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>Keeps the sound device a little ahead in a piece of music.</summary>
sealed class MusicFeed(MusicReader reader) : IDisposable
{
    /// <summary>Three seconds lie ready, so the music goes on through a frame that loads a scene.</summary>
    const int SamplesOfPiece = Synth.Rate / 4, PiecesAhead = 12;

    readonly byte[] _piece = new byte[SamplesOfPiece * reader.Channels * sizeof(short)];

    public DynamicSoundEffectInstance Heard => field ??= new(Synth.Rate, (AudioChannels)reader.Channels);

    /// <summary>Hands over one piece at most: no frame has to wait for more.</summary>
    public void TopUp()
    {
        if (Heard.PendingBufferCount >= PiecesAhead)
            return;
        reader.Read(_piece);
        Heard.SubmitBuffer(_piece);
    }

    public void Dispose() => reader.Dispose();
}
