namespace VoZurovaRevevo.Triple;

/// <summary>Kinds of particles that effects share.</summary>
public static class Sparks
{
    /// <summary>Splinters that fly apart and fall.</summary>
    public static readonly ParticleStyle Splinters = new()
    {
        Burst = 4,
        Duration = 0,
        AtMost = 8,
        Life = (0.32f, 0.5f),
        Speed = (2.5f, 6.5f),
        Drag = 4.5f,
        Gravity = new Vector2(0, -11),
        Area = new Vector2(0.35f),
        Size = (0.75f, 1.45f),
        EndSize = 0.3f,
        EndColor = Color.White,
        Turn = (0, 360),
        Spin = (-540, 540),
    };

    public static readonly ParticleStyle Glitter = new()
    {
        Blend = Blend.Additive,
        Burst = 3,
        Duration = 0,
        AtMost = 3,
        Life = (0.25f, 0.45f),
        Speed = (1, 3.5f),
        Drag = 4,
        Size = (0.5f, 1.1f),
        EndSize = 0,
        Turn = (0, 90),
    };

    public static readonly ParticleStyle Dust = new()
    {
        Burst = 6,
        Duration = 0,
        AtMost = 6,
        Life = (0.35f, 0.55f),
        Speed = (0.6f, 1.8f),
        Drag = 3,
        Area = new Vector2(0.6f),
        Size = (0.3f, 0.55f),
        EndSize = 1.8f,
        Turn = (0, 360),
        StartColor = Color.White.WithAlpha(0.7f),
    };

    /// <summary>Glowing pieces that a blast throws out.</summary>
    public static readonly ParticleStyle Embers = new()
    {
        Blend = Blend.Additive,
        Burst = 12,
        Duration = 0,
        AtMost = 12,
        Life = (0.3f, 0.6f),
        Speed = (4, 13),
        Drag = 4.5f,
        Gravity = new Vector2(0, -5),
        Size = (0.25f, 0.65f),
        EndSize = 0.1f,
        EndColor = Color.Hex("#FF7A30"),
    };

    /// <summary>Stars that a great light throws far.</summary>
    public static readonly ParticleStyle Stars = Embers with
    {
        Burst = 24,
        AtMost = 24,
        Life = (0.4f, 0.8f),
        Speed = (7, 20),
        Drag = 4,
        Size = (0.5f, 1.2f),
        Turn = (0, 90),
    };

    /// <summary>The burning end of a fuse.</summary>
    public static readonly ParticleStyle Fuse = new()
    {
        Blend = Blend.Additive,
        PerSecond = 26,
        AtMost = 16,
        Life = (0.15f, 0.35f),
        Speed = (0.6f, 2.2f),
        Drag = 2,
        Gravity = new Vector2(0, -3),
        Size = (0.22f, 0.5f),
        EndSize = 0,
        Turn = (0, 90),
        StartColor = Color.Hex("#FFE08A"),
        EndColor = Color.Hex("#FF6A1A"),
    };

    /// <summary>The fire behind something that flies.</summary>
    public static readonly ParticleStyle Fire = new()
    {
        Blend = Blend.Additive,
        PerUnit = 11,
        AtMost = 60,
        Life = (0.18f, 0.34f),
        Speed = (0, 0.8f),
        Area = new Vector2(0.12f),
        Size = (0.5f, 0.85f),
        EndSize = 0.15f,
        EndColor = Color.Hex("#FF5A1A"),
    };

    /// <summary>Light that lingers on the way of something.</summary>
    public static readonly ParticleStyle Trail = new()
    {
        Blend = Blend.Additive,
        PerUnit = 5,
        AtMost = 40,
        Life = (0.25f, 0.55f),
        Speed = (0.1f, 0.9f),
        Drag = 2,
        Area = new Vector2(0.3f),
        Size = (0.3f, 0.8f),
        EndSize = 0,
        Turn = (0, 90),
    };

    /// <summary>What is left in the air after a blast, tinted by its warm light.</summary>
    public static readonly ParticleStyle Smoke = new()
    {
        Burst = 7,
        Duration = 0,
        AtMost = 7,
        Life = (0.4f, 0.65f),
        Speed = (1.5f, 5),
        Drag = 5,
        Gravity = new Vector2(0, 1.2f),
        Size = (0.8f, 1.3f),
        EndSize = 1.7f,
        Turn = (0, 360),
        Spin = (-40, 40),
        StartColor = Color.Hex("#FFD9B8B0"),
        EndColor = Color.Hex("#9A8CFF00"),
    };
}
