using System.Globalization;
using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>Writes pictures that follow each other side by side into one file: --shots says how many, --every how many seconds lie between them.</summary>
static class Shots
{
    const int Columns = 6, BytesPerPixel = 4;
    const double Patience = 60;

    static readonly TaskCompletionSource Begun = new();

    /// <summary>A scene says when its best moment comes.</summary>
    public static void Begin() => Begun.TrySetResult();

    public static void Take(World world, string file, int count, Action done)
    {
        var every = double.Parse(Options.Find("--every") ?? "0.0333", CultureInfo.InvariantCulture);
        world.RunUntil(() => Begun.Task.IsCompleted, Patience);
        var taken = new List<Texture>();
        Next();

        void Next() => world.Drawing.TakeSnapshot(frame =>
        {
            taken.Add(frame);
            if (taken.Count < count)
            {
                world.Run(every);
                Next();
                return;
            }

            File.WriteAllBytes(file, Join(taken).ToPng());
            done();
        });
    }

    static Texture Join(List<Texture> frames)
    {
        var (width, height) = (frames[0].Width, frames[0].Height);
        var columns = Math.Min(frames.Count, Columns);
        var rows = (frames.Count + columns - 1) / columns;
        var pixels = new byte[width * columns * height * rows * BytesPerPixel];
        for (var i = 0; i < frames.Count; i++)
            for (var y = 0; y < height; y++)
                frames[i].Pixels!.AsSpan(y * width * BytesPerPixel, width * BytesPerPixel)
                    .CopyTo(pixels.AsSpan((((i / columns * height) + y) * columns + i % columns) * width * BytesPerPixel));
        return new Texture("shots", width * columns, height * rows) { Pixels = pixels };
    }
}
