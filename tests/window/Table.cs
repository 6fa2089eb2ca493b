using System.Globalization;
using SkiaSharp;

namespace Zintaro.Tests;

/// <summary>Knows where the cells lie in the window.</summary>
sealed class Table(VirtualScreen screen)
{
    static readonly string? Folder = Environment.GetEnvironmentVariable("ZINTARO_PICTURES");

    int[] _cells = [];

    /// <summary>Waits until the player may move, and returns how the game stands.</summary>
    public string Wait()
    {
        _cells = [.. screen.Hear("cells: ").Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
        return screen.Hear("level ");
    }

    public string Place(int column, int row) => $"{_cells[0] + column * _cells[2]} {_cells[1] - row * _cells[2]}";

    public void Drag(int column, int row, int toColumn, int toRow) =>
        screen.Do($"mousemove {Place(column, row)} mousedown 1 sleep 0.05 mousemove {Place(toColumn, toRow)} mouseup 1 sleep 0.05");

    /// <summary>Lets a second of the game's own time pass, however long that takes on this machine.</summary>
    public Table ASecondLater()
    {
        screen.Do("key F10");
        screen.Hear("a second has passed");
        return this;
    }

    public SKBitmap TakePicture(string name)
    {
        screen.Do("key F12");
        return ReadPicture(name);
    }

    /// <summary>Waits for a picture that the program takes.</summary>
    public SKBitmap ReadPicture(string name)
    {
        var path = screen.Hear("picture: ");
        if (Folder is not null)
            File.Copy(path, Path.Combine(Directory.CreateDirectory(Folder).FullName, $"{name}.png"), overwrite: true);
        return SKBitmap.Decode(path);
    }

    public bool CellDiffers(SKBitmap one, SKBitmap other, int column, int row)
    {
        var (x, y) = Corner(column, row);
        var different = 0;
        for (var dx = 0; dx < _cells[2]; dx++)
            for (var dy = 0; dy < _cells[2]; dy++)
                different += one.GetPixel(x + dx, y + dy) == other.GetPixel(x + dx, y + dy) ? 0 : 1;
        return different > _cells[2] * _cells[2] / 10;
    }

    (int X, int Y) Corner(int column, int row) => (_cells[0] + column * _cells[2] - _cells[2] / 2, _cells[1] - row * _cells[2] - _cells[2] / 2);
}
