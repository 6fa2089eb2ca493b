namespace ZintaroTools;

/// <summary>Gives its object another scale, and moves it from the origin by the same factor.</summary>
public sealed class TestScale : Component
{
    /// <summary>Set it, and the next step does so.</summary>
    public bool change { get; set; }

    public float scale { get; set; } = 1;

    protected override void OnStep()
    {
        if (!change)
            return;
        change = false;
        if (Object.LocalScale.X == 0)
            return;
        Position = Position with { Z = 0 } * scale / Object.LocalScale.X;
        Object.LocalScale = new Vector2(scale);
    }
}
