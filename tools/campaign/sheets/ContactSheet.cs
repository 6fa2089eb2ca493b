using SkiaSharp;

namespace ZintaroTools.Campaign;

/// <summary>Puts up to twenty boards on one picture, each with its title, its targets, its moves and its difficulty.</summary>
public sealed class ContactSheet : IDisposable
{
    public const int Boards = 20;
    const int Across = 5, Width = 400, BoardHeight = 410, Line = 30, Gap = 6, Height = BoardHeight + 2 * Line + Gap;

    static readonly SKColor Paper = new(0x20, 0x24, 0x30), Table = new(0x5A, 0x7C, 0x96);

    static readonly (string Name, SKColor Colour)[] Difficulties =
        [("", SKColors.White), ("hard", SKColors.Orange), ("very hard", SKColors.Tomato)];

    readonly BoardPainter _painter = new();
    readonly SKFont _font = new(SKTypeface.FromFile(Path.Combine(Folders.PackedContent, Typefaces.OwnFile)), 19);

    public void Write(string file, string heading, IReadOnlyList<(string Title, N_LevelConfig Level)> boards)
    {
        var rows = Math.Max(1, (boards.Count + Across - 1) / Across);
        using var surface = SKSurface.Create(new SKImageInfo(Across * Width, Line + rows * Height));
        var canvas = surface.Canvas;
        canvas.Clear(Paper);
        Text(canvas, heading, Gap, 0, SKColors.White);
        foreach (var (i, (title, level)) in boards.Index())
            Paint(canvas, title, level, i % Across * Width + Gap, Line + i / Across * Height);

        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var pixels = surface.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1))!;
        File.WriteAllBytes(file, png.ToArray());
        Console.WriteLine(file);
    }

    public void Dispose()
    {
        _painter.Dispose();
        _font.Dispose();
    }

    static string IconOf(N_TargetConfig target, N_LevelConfig level)
    {
        var record = N_ItemConfigs.Instance.GetItemConfig(target.targetId)!;
        var type = (TargetType)record.itemType;
        return TargetPictures.SourceIn(level, type) is not "" and var source ? TargetPictures.Icon(type, source) : record.icon;
    }

    void Paint(SKCanvas canvas, string title, N_LevelConfig level, float left, float top)
    {
        var (difficulty, colour) = Difficulties[(int)level.baseConfig.difficultyLevelGrade];
        Text(canvas, $"{title}  {difficulty}", left, top, colour);
        var x = left;
        foreach (var target in level.targetList)
        {
            _painter.Paint(canvas, IconOf(target, level), SKRect.Create(x, top + Line, Line - 2, Line - 2));
            x += Line + 2 * Gap + Text(canvas, $"{target.targetValue}", x + Line + 2, top + Line, SKColors.White);
        }

        Text(canvas, $"{level.baseConfig.easyMoves} moves", left + Width - 110, top + Line, SKColors.LightGray);
        var box = SKRect.Create(left, top + 2 * Line, Width - 2 * Gap, BoardHeight);
        using var table = new SKPaint { Color = Table };
        canvas.DrawRoundRect(box, Gap, Gap, table);
        _painter.Paint(canvas, level, box);
    }

    /// <summary>Answers how wide it is.</summary>
    float Text(SKCanvas canvas, string text, float left, float top, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawText(text, left, top + Line - 8, SKTextAlign.Left, _font, paint);
        return _font.MeasureText(text);
    }
}
