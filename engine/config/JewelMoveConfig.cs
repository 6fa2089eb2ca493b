namespace VoZurovaRevevo.Triple;

/// <summary>
/// How jewels swap, fall and land. Lengths are cells; what falls has a negative speed.
/// These are only the defaults: the table EngineConfig.csv overrides them.
/// </summary>
public sealed class JewelMoveConfig
{
    public float changeJewelTime { get; set; } = 0.3f;
    public int decay_type { get; set; } = 1;
    public Vector3 drop_speed { get; set; } = new(0, -4, 0);
    public float drop_speed_max { get; set; } = -15;
    public float drop_gravity { get; set; } = -14;
    public bool drop_continuity { get; set; } = true;
    public float gravity_add { get; set; } = -4;
    public float gravity_region { get; set; } = -10;
    public float gravity_decay { get; set; } = 0.9f;
    public float bounce_time { get; set; } = 0.3f;
    public float bounce_height { get; set; } = 0.12f;
    public float drop_stop_time { get; set; } = 0.05f;
    public float togetherTime { get; set; } = 0.12f;
    public float togetherWaitTime { get; set; } = 0.1f;
    public float waitTimeAfterTogether { get; set; } = -0.32f;
    public float drop_distance_max { get; set; } = 1.9f;
    public float drop_distance_min { get; set; } = 1.25f;
}
