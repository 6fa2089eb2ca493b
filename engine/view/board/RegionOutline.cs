namespace VoZurovaRevevo.Triple;

/// <summary>Walks around a region of cells and lays a piece on each side and each corner, once.</summary>
public sealed class RegionOutline(OutlinePieces pieces, Func<int, int, SceneObject?> getNode)
{
    readonly HashSet<float> _laid = [];
    readonly List<SceneObject> _pieces = [];

    /// <summary>The key of a point. Neighbours find the side or corner that they share under the same one.</summary>
    public static float getContainerID(float row, float column) => column + row * 1000;

    /// <summary>Lays what is missing around one cell. The pieces go with <paramref name="node"/>.</summary>
    public void Surround(int column, int row, SceneObject node)
    {
        SetEdge(column, row, node);
        SetVertex(column, row, node);
    }

    public void Show(bool show)
    {
        foreach (var piece in _pieces)
            piece.Active = show;
    }

    /// <summary>Removes all pieces.</summary>
    public void Clear()
    {
        foreach (var piece in _pieces)
            piece.Destroy();
        _pieces.Clear();
        _laid.Clear();
    }

    void SetEdge(int column, int row, SceneObject node)
    {
        Edge(column, row, 1, 0, 0, node);
        Edge(column, row, 0, 1, 1, node);
        Edge(column, row, -1, 0, 2, node);
        Edge(column, row, 0, -1, 3, node);
    }

    void SetVertex(int column, int row, SceneObject node)
    {
        Vertex(column, row, 1, 1, 0, node);
        Vertex(column, row, -1, 1, 1, node);
        Vertex(column, row, -1, -1, 2, node);
        Vertex(column, row, 1, -1, 3, node);
    }

    void Edge(int column, int row, int dx, int dy, int side, SceneObject node)
    {
        if (!_laid.Add(getContainerID(row + dy / 2f, column + dx / 2f)))
            return;
        if (getNode(column + dx, row + dy) is null)
            Lay(pieces.Side[side], dx, dy, node);
        else if (pieces.Seam is { } seam)
            Lay(seam, dx, dy, node);
    }

    /// <summary>Corners and the missing cells around them are counted in quarter turns from the top right one.</summary>
    void Vertex(int column, int row, int dx, int dy, int corner, SceneObject node)
    {
        if (!_laid.Add(getContainerID(row + dy / 2f, column + dx / 2f)))
            return;

        var beside = getNode(column + dx, row) is not null;
        var above = getNode(column, row + dy) is not null;
        var across = getNode(column + dx, row + dy) is not null;
        switch (beside, above, across)
        {
            case (false, false, false):
                Lay(pieces.Outer[corner], dx, dy, node);
                break;
            case (true, false, false):
                Lay(pieces.Run[dy > 0 ? 1 : 3], dx, dy, node);
                break;
            case (false, true, false):
                Lay(pieces.Run[dx > 0 ? 0 : 2], dx, dy, node);
                break;
            case (false, false, true) when pieces.JoinsAtCorners:
                Lay(pieces.Inner[(corner + 1) % 4], dx, dy, node);
                Lay(pieces.Inner[(corner + 3) % 4], dx, dy, node);
                break;
            case (false, false, true):
                Lay(pieces.Outer[corner], dx, dy, node);
                Lay(pieces.Outer[(corner + 2) % 4], dx, dy, node);
                break;
            case (true, true, false):
                Lay(pieces.Inner[corner], dx, dy, node);
                break;
            case (false, true, true):
                Lay(pieces.Inner[3 - corner], dx, dy, node);
                break;
            case (true, false, true):
                Lay(pieces.Inner[corner ^ 1], dx, dy, node);
                break;
            default:
                if (pieces.Seam is { } seam)
                    Lay(seam, dx, dy, node);
                break;
        }
    }

    void Lay(in OutlinePiece piece, int dx, int dy, SceneObject node)
    {
        if (SceneObject.From(EngineAssetManager.Instance.GetTemplate(piece.Template), node) is not { } made)
            return;
        made.LocalPosition = new Vector3(dx / 2f, dy / 2f, 0);
        made.LocalRotation = 90 * piece.Turn;
        made.LocalScale = new Vector2(piece.Width, piece.Height);
        _pieces.Add(made);
    }
}
