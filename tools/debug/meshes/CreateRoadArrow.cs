namespace ZintaroTools;

/// <summary>Lays an arrow along the right side of a path: a quad for each stretch, a wedge at each bend.</summary>
public static class CreateRoadArrow
{
    public static SceneObject? arrowGo => Last.Arrow.Alive();

    public static float width => Last.Width;

    public static ArrowMaterial? arrowMat => Last.Material;

    public static RoadArrowUpdateUV? goUpdateUV => arrowGo?.Get<RoadArrowUpdateUV>();

    public static IReadOnlyList<Vector3> wayPosList => Last.Path;

    static ReadOnlySpan<int> TRIANGLES_1 => [0, 2, 1, 0, 3, 2];

    static ReadOnlySpan<int> TRIANGLES_2 => [3, 5, 2, 3, 4, 5];

    static Request Last => World.Current.Get<Request>();

    /// <summary>Null for a path without length, and for that of the last arrow while it exists. Older arrows stay.</summary>
    public static SceneObject? CreateRoadArrowGo(List<Vector3> wayPos, float w)
    {
        if (IsSamePath(wayPos) && arrowGo is not null)
            return null;
        Last.Width = w;
        Last.Arrow = Create(wayPos);
        Last.Arrow?.Add(new RoadArrowUpdateUV { mat = arrowMat });
        return Last.Arrow;
    }

    /// <summary>Whether this is the path of the last arrow. If not, it is noted as the last.</summary>
    public static bool IsSamePath(List<Vector3> wayPos)
    {
        if (wayPos.Count == wayPosList.Count && wayPos.Zip(wayPosList, RoadMesh.IsSame).All(static same => same))
            return true;
        Last.Path = [.. wayPos];
        return false;
    }

    public static SceneObject? Create(List<Vector3> wayPos)
    {
        // A strip draws nothing between two cuts at the same place of its picture, so each wedge gets a sliver of it.
        const float sliver = 0.001f;
        var vertices = GetVertices(wayPos);
        if (vertices.Length == 0)
            return null;
        var uv = GetUV(wayPos, vertices, out var length);
        var (cuts, repeats) = (new List<(Vector3, Vector3, float)>(), length / width);
        for (var i = 0; i < vertices.Length; i += 4)
        {
            cuts.Add((vertices[i], vertices[i + 1], (1 - uv[i].X) * repeats + sliver));
            cuts.Add((vertices[i + 3], vertices[i + 2], (1 - uv[i + 3].X) * repeats));
        }

        var strip = new RoadMesh(vertices, uv, GetTriangles(vertices)).Show(cuts);
        Last.Material = new ArrowMaterial(strip, repeats) { FadeLength = 2 / length, HideUVX = 1 };
        return strip.Object;
    }

    public static Vector3[] GetVertices(List<Vector3> wayPos)
    {
        var vertices = new List<Vector3>();
        foreach (var (from, to) in Stretches(wayPos))
        {
            var side = Vector3.Normalize(Vector3.Cross(to - from, Vector3.UnitZ));
            DebugWrap.Log($"{from} to {to}, right is:{side}");
            vertices.AddRange(from, from + side * width, to + side * width, to);
        }

        return [.. vertices];
    }

    public static int[] GetTriangles(Vector3[] vertices)
    {
        var triangles = new List<int>();
        for (var q = 0; vertices.Length % 2 == 0 && q < vertices.Length / 2 - 1; q++)
            foreach (var corner in q % 2 == 0 ? TRIANGLES_1 : TRIANGLES_2)
                triangles.Add(q / 2 * 4 + corner);
        return [.. triangles];
    }

    /// <summary>Along the path u falls from 1 to 0; v is 1 on the path and 0 at the side.</summary>
    public static Vector2[] GetUV(List<Vector3> wayPos, Vector3[] vertices, out float maxLength)
    {
        var lengths = Stretches(wayPos).Select(static stretch => Vector3.Distance(stretch.From, stretch.To)).ToList();
        maxLength = lengths.Sum();
        var uv = new Vector2[vertices.Length];
        for (var i = 0; i < uv.Length; i++)
        {
            var (stretch, corner) = Math.DivRem(i, 4);
            uv[i] = new Vector2(1 - GetCurLegnth(corner < 2 ? stretch - 1 : stretch, lengths) / maxLength, corner is 0 or 3 ? 1 : 0);
        }

        return uv;
    }

    /// <summary>The length up to the end of a stretch; 0 if there is no such stretch.</summary>
    public static float GetCurLegnth(int idx, List<float> disList) => idx < disList.Count ? disList.Take(idx + 1).Sum() : 0;

    /// <summary>A repeated point makes none.</summary>
    static IEnumerable<(Vector3 From, Vector3 To)> Stretches(List<Vector3> path) =>
        path.Zip(path.Skip(1)).Where(static pair => !RoadMesh.IsSame(pair.First with { Z = 0 }, pair.Second with { Z = 0 }));

    sealed class Request
    {
        public SceneObject? Arrow { get; set; }

        public float Width { get; set; } = 0.5f;

        public ArrowMaterial? Material { get; set; }

        public List<Vector3> Path { get; set; } = [];
    }
}
