namespace Zintaro.Tests;

/// <summary>A world with a canvas of 1080 x 1920 pixels and a hand that touches it at places counted from its middle.</summary>
sealed class Screen : IDisposable
{
    readonly TestWorld _test = new();

    public Screen() => Canvas = Canvas.Create("Canvas");

    public Canvas Canvas { get; }

    public World World => _test.World;

    public T Add<T>(Vector2 size, Vector2 offset = default, SceneObject? parent = null, string name = "widget") where T : Component, new()
    {
        var made = new SceneObject(name, parent ?? Canvas.Object);
        made.Add<Frame>().Hold(Anchor.Center, size, offset);
        return made.Add<T>();
    }

    public void Press(float x, float y)
    {
        Move(x, y);
        World.Input.PressPointer();
        World.Step();
    }

    public void Move(float x, float y)
    {
        World.Input.MovePointer(new Vector2(540 + x, 960 + y));
        World.Step();
    }

    public void Release()
    {
        World.Input.ReleasePointer();
        World.Step();
    }

    public void Click(float x, float y)
    {
        Press(x, y);
        Release();
    }

    public void Dispose() => _test.Dispose();
}
