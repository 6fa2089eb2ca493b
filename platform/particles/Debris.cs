namespace Zintaro.Platform;

/// <summary>Lets its object fly as if it had been thrown. It meets no obstacle and never lands.</summary>
public sealed class Debris : Component
{
    /// <summary>Units a second.</summary>
    public Vector2 Speed { get; set; }

    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float Spin { get; set; }

    /// <summary>How much the speed changes in a second.</summary>
    public Vector2 Gravity { get; set; } = new(0, -9.81f);

    protected internal override void OnFixedStep()
    {
        Speed += Gravity * Clock.Step;
        Position += new Vector3(Speed * Clock.Step, 0);
        Object.LocalRotation += Spin * Clock.Step;
    }
}
