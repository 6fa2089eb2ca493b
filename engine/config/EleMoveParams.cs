namespace VoZurovaRevevo.Triple;

/// <summary>Reads and tunes the world's <see cref="JewelMoveConfig"/>.</summary>
public static class EleMoveParams
{
    static JewelMoveConfig Config => Engine.Instance.engineConfig.jewelMoveConfig;

    public static float GetChangeJewelTime() => Config.changeJewelTime;
    public static int Getdecay_type() => Config.decay_type;
    public static Vector3 Getdrop_speed() => Config.drop_speed;
    public static float Getdrop_speed_max() => Config.drop_speed_max;
    public static float Getdrop_gravity() => Config.drop_gravity;
    public static float Getgravity_add() => Config.gravity_add;
    public static float Getgravity_region() => Config.gravity_region;
    public static float Getgravity_decay() => Config.gravity_decay;
    public static float Getbounce_time() => Config.bounce_time;
    public static float Getbounce_height() => Config.bounce_height;
    public static float Getdrop_stop_time() => Config.drop_stop_time;
    public static float GettogetherTime() => Config.togetherTime;
    public static float GettogetherWaitTime() => Config.togetherWaitTime;
    public static float GetwaitTimeAfterTogether() => Config.waitTimeAfterTogether;

    public static void Setdrop_speed(float y) => Config.drop_speed = Config.drop_speed with { Y = y };
    public static void Setdrop_continuity(bool value) => Config.drop_continuity = value;
    public static void Setdrop_speed_max(float value) => Config.drop_speed_max = value;
    public static void Setdrop_gravity(float value) => Config.drop_gravity = value;
    public static void Setgravity_add(float value) => Config.gravity_add = value;
    public static void Setgravity_region(float value) => Config.gravity_region = value;
    public static void Setgravity_decay(float value) => Config.gravity_decay = value;
    public static void Setbounce_time(float value) => Config.bounce_time = value;
    public static void Setbounce_height(float value) => Config.bounce_height = value;
    public static void Setdrop_stop_time(float value) => Config.drop_stop_time = value;
}
