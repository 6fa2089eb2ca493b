/// <summary>A cloud that drifts across the snail race, and comes back from the other side.</summary>
public sealed class SnailRacingCloundMove : Component
{
    const float speed = 25, speedrange = 40;
    const float BeyondScreen = 500;

    float _speedMove;

    static float maxX => Canvas.Design.X / 2 + BeyondScreen;

    static float minX => -maxX;

    public static void On(SceneObject tower, float y)
    {
        var cloud = EventScreen.Picture(tower, "drift_cloud", 0, y).Object;
        cloud.LocalScale = new Vector2(tower.World.Sparkle.Range(0.6f, 1f));
        cloud.Add<SnailRacingCloundMove>();
    }

    protected override void OnWake()
    {
        Object.LocalPosition = Object.LocalPosition with { X = World.Sparkle.Range(minX, maxX) };
        _speedMove = World.Sparkle.Range(speed - speedrange, speed + speedrange);
    }

    protected override void OnStep()
    {
        var x = Object.LocalPosition.X + Clock.Step * _speedMove;
        Object.LocalPosition = Object.LocalPosition with { X = x >= maxX ? minX : x <= minX ? maxX : x };
    }
}
