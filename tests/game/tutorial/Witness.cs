using Cell = (int Column, int Row);

namespace Zintaro.Tests;

/// <summary>Follows the pieces that are on the board when it is made. It knows each by the cell in which it stood then.</summary>
sealed class Witness : Component
{
    readonly Dictionary<Qv_Jewel, Cell> _whole = [];

    public static IEnumerable<Qv_Jewel> Pieces =>
        World.Current.Scenes.FindAll<Qv_Jewel>().Where(static piece => piece is { IsActive: true, isdestroyed: false });

    public HashSet<Cell> Broken { get; } = [];

    /// <summary>Where each was seen last.</summary>
    public Dictionary<Cell, Cell> Went { get; } = [];

    /// <summary>Is raised in every step.</summary>
    public event Action? Looked;

    protected override void OnWake()
    {
        foreach (var piece in Pieces)
            _whole.Add(piece, (piece.column, piece.row));
    }

    protected override void OnStep()
    {
        Looked?.Invoke();
        foreach (var (piece, cell) in _whole)
        {
            // A broken piece comes back from the pool as another.
            if (piece.isdestroyed || !piece.IsActive)
                Broken.Add(cell);
            if (!Broken.Contains(cell))
                Went[cell] = (piece.column, piece.row);
        }
    }
}
