namespace ZintaroTools;

/// <summary>The figures of a ribbon. A <see cref="StripView"/> on the same object draws it.</summary>
public sealed class RoadMesh(Vector3[] vertices, Vector2[] uv, int[] triangles) : Component
{
    /// <summary>Points closer than this are the same.</summary>
    const float Near = 0.00001f;

    public Vector3[] vertices { get; } = vertices;

    public Vector2[] uv { get; } = uv;

    public int[] triangles { get; } = triangles;

    public static bool IsSame(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < Near;

    /// <summary>Makes the object that carries this mesh.</summary>
    public StripView Show(IEnumerable<(Vector3 Left, Vector3 Right, float Along)> cuts)
    {
        var made = new SceneObject("RoadArrow");
        made.Add(this);
        var strip = made.Add<StripView>();
        strip.Sprite = made.World.Get<Pictures>().Find("conveyor_arrow");
        strip.Sections = [.. cuts.Select(static cut => new StripSection(cut.Left.AsVector2(), cut.Right.AsVector2(), cut.Along))];
        return strip;
    }
}
