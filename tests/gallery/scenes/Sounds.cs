using System.Runtime.InteropServices;

namespace Zintaro.Gallery;

/// <summary>Sounds: a loop that fades in and out, four copies of one ping, a pause.</summary>
static class Sounds
{
    const int Rate = 44100;

    [GalleryScene("sounds")]
    static void Build(World world)
    {
        world.Sounds.Library = name => name == "ping" ? Tone(name, 880, 0.5f) : Tone(name, 220, 1);
        world.Drawing.Background = Color.Hex("#2B2869");
        Canvas.Create("Canvas").Object.Add<Player>();
    }

    static SoundClip Tone(string name, float pitch, float seconds)
    {
        var wave = new short[(int)(Rate * seconds)];
        for (var i = 0; i < wave.Length; i++)
            wave[i] = (short)(8000 * MathF.Sin(i * pitch * MathF.Tau / Rate) * (name == "ping" ? 1 - (float)i / wave.Length : 1));
        return new SoundClip(name, seconds) { Samples = new SoundSamples(MemoryMarshal.AsBytes(wave.AsSpan()).ToArray(), Rate, 1) };
    }

    sealed class Player : Component
    {
        protected override void OnStart() => StartRoutine(Play());

        IEnumerator<Wait> Play()
        {
            var heard = Object.Add<Label>(label => label.Text = "A hum fades in");
            var loop = World.Sounds.Play("hum", volume: 0.5f, loop: true)!;
            loop.FadeIn(1);
            yield return Wait.Seconds(1.5);
            heard.Text = "Four pings";
            for (var i = 0; i < Platform.Sounds.MostCopies; i++)
            {
                World.Sounds.Play("ping");
                yield return Wait.Seconds(0.1);
            }

            heard.Text = "Silence";
            World.Sounds.Paused = true;
            yield return Wait.Seconds(0.5);
            World.Sounds.Paused = false;
            heard.Text = "The hum fades out";
            loop.FadeOut(1);
            yield return Wait.While(() => loop.IsPlaying);
            heard.Text = "Silent again";
        }
    }
}
