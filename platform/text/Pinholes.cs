namespace Zintaro.Platform;

/// <summary>Fills the tiny gaps that a wide rim leaves in letters such as P, where the surface beneath would shine through.</summary>
static class Pinholes
{
    const byte Full = 250, Outside = 1, Seen = 2;

    /// <summary>Fills all gaps of at most <paramref name="largest"/> pixels within a part of a page.</summary>
    public static void Fill(byte[] cover, int pageWidth, int left, int top, int width, int height, int largest)
    {
        var marks = new byte[width * height];
        var gap = new List<int>();
        Spread(0, Outside);
        for (var start = 0; start < marks.Length; start++)
        {
            if (marks[start] != 0 || IsFull(start))
                continue;
            Spread(start, Seen);
            if (gap.Count > largest)
                continue;
            foreach (var at in gap)
                cover[Index(at)] = byte.MaxValue;
        }

        // Marks all that is open and connected with the start.
        void Spread(int start, byte mark)
        {
            gap.Clear();
            gap.Add(start);
            marks[start] = mark;
            for (var next = 0; next < gap.Count; next++)
            {
                var (x, y) = (gap[next] % width, gap[next] / width);
                Visit(x - 1, y, mark);
                Visit(x + 1, y, mark);
                Visit(x, y - 1, mark);
                Visit(x, y + 1, mark);
            }
        }

        void Visit(int x, int y, byte mark)
        {
            var at = y * width + x;
            if (x < 0 || y < 0 || x >= width || y >= height || marks[at] != 0 || IsFull(at))
                return;
            marks[at] = mark;
            gap.Add(at);
        }

        bool IsFull(int at) => cover[Index(at)] >= Full;

        int Index(int at) => (top + at / width) * pageWidth + left + at % width;
    }
}
