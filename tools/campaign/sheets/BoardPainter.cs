using System.Numerics;
using SkiaSharp;
using Vertex = Zintaro.Platform.Vertex;

namespace ZintaroTools.Campaign;

/// <summary>Paints a level as the game shows it at its start, without a window.</summary>
sealed class BoardPainter : IDisposable
{
    /// <summary>In cells, around the board.</summary>
    const float Margin = 0.6f;

    const int MostSteps = 600;

    /// <summary>So small that the game takes its smallest pictures.</summary>
    static readonly Vector2 Screen = new(540, 960);

    readonly Dictionary<string, SKImage> _pages = [];
    readonly DrawList _list = new();

    /// <summary>Paints the board into a box, as large as fits.</summary>
    public void Paint(SKCanvas canvas, N_LevelConfig level, SKRect box)
    {
        var text = level.GetJsonStr();
        using var world = new World(new WorldOptions { ContentFolder = Folders.PackedContent, Seed = level.id });
        world.Drawing.Screen = Screen;
        Begin(world, text);

        var size = new Vector2(level.visibleBox.width, level.visibleBox.height);
        var middle = new Vector2(level.visibleBox.x, level.visibleBox.y) + (size - Vector2.One) / 2;
        var seen = Vector2.Max(size, new(GameDefine.CACHE_COL)) + new Vector2(2 * Margin);
        LookAtTheBoardAlone(world, middle, seen);
        world.Drawing.Draw(_list);

        var scale = Math.Min(box.Width / seen.X, box.Height / seen.Y);
        canvas.Save();
        canvas.ClipRect(box);
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(scale, -scale);
        canvas.Translate(-middle.X, -middle.Y);
        foreach (var batch in _list.Batches)
            Paint(canvas, batch);
        canvas.Restore();
    }

    /// <summary>Paints one picture of the game, such as that of a target. It needs a world.</summary>
    public void Paint(SKCanvas canvas, string picture, SKRect box)
    {
        World.Current.Drawing.Screen = Screen;
        if (PictureNames.Find(picture) is not { Source: var source } sprite)
            return;
        using var page = PageOf(sprite.Texture);
        var part = SKRect.Create(source.X, source.Y, source.Width, source.Height);
        canvas.DrawImage(page.Image, part, box.AspectFit(part.Size), new SKSamplingOptions(SKFilterMode.Linear));
    }

    public void Dispose()
    {
        foreach (var page in _pages.Values)
            page.Dispose();
    }

    static void Begin(World world, string level)
    {
        StartUp.Run();
        QvMapDataDelegate.Instance.GetHintLevelIdArrayHander = null;
        LevelLoader.SetEditingLevConfig(new N_LevelConfig(level));
        PlayScene.Build();
        for (var steps = 0; steps < MostSteps && GameManager.current?.GameMode != GameModes.Play; steps++)
            world.Step();
    }

    static void LookAtTheBoardAlone(World world, Vector2 middle, Vector2 seen)
    {
        var scene = PlayNewSceneObjs.instance!;
        // The background and the frame of a tall board hang on the camera.
        scene.mainCanvs!.Object.Active = scene.GameCamera!.Object.Active = false;
        world.Drawing.Screen = seen * 100;
        new SceneObject("SheetCamera") { Position = new(middle, 0) }.Add<Camera>().Size = seen.Y / 2;
    }

    /// <summary>Shipped pages are the same in every world, and are kept. Those of letters are not.</summary>
    Page PageOf(Texture texture)
    {
        if (texture.Reader is null)
            return new(Copy(), IsKept: false);
        if (!_pages.TryGetValue(texture.Name, out var image))
            _pages[texture.Name] = image = Copy();
        return new(image, IsKept: true);

        SKImage Copy() => SKImage.FromPixelCopy(new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul),
            texture.Pixels);
    }

    void Paint(SKCanvas canvas, in Batch batch)
    {
        using var page = PageOf(batch.Texture);
        using var shader = page.Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
        using var paint = new SKPaint { Shader = shader };
        // What only adds light has no alpha, and is left out.
        var corners = _list.Corners.Slice(4 * batch.FirstQuad, 4 * batch.QuadCount).ToArray().Chunk(4)
            .Where(quad => quad.Any(corner => corner.Color >> 24 != 0))
            .SelectMany(quad => new[] { quad[0], quad[1], quad[2], quad[0], quad[2], quad[3] }).ToList();
        if (corners.Count == 0)
            return;
        canvas.DrawVertices(
            SKVertexMode.Triangles,
            [.. corners.Select(corner => new SKPoint(corner.Position.X, corner.Position.Y))],
            [.. corners.Select(corner => new SKPoint(corner.Texture.X * page.Image.Width, corner.Texture.Y * page.Image.Height))],
            [.. corners.Select(ColourOf)],
            SKBlendMode.Modulate,
            null,
            paint);
    }

    static SKColor ColourOf(Vertex corner)
    {
        var (colour, alpha) = (corner.Color, corner.Color >> 24);
        return new SKColor(Part(0), Part(8), Part(16), (byte)alpha);

        byte Part(int shift) => (byte)Math.Min(byte.MaxValue, (colour >> shift & byte.MaxValue) * byte.MaxValue / Math.Max(1, alpha));
    }

    readonly record struct Page(SKImage Image, bool IsKept) : IDisposable
    {
        public void Dispose()
        {
            if (!IsKept)
                Image.Dispose();
        }
    }
}
