/// <summary>Holds what stands along the upper edge of a window, and fades while the map lifts its counters over it.</summary>
sealed class RoomForCounter : Component
{
    public const float FadeSeconds = 0.12f;

    bool _hasGivenWay;
    Tween? _fade;

    public static SceneObject On(SceneObject window)
    {
        var room = new SceneObject("heading", window);
        room.Add<ViewGroup>(group => group.KeepsTreeOrder = true);
        room.Add<RoomForCounter>();
        return room;
    }

    protected override void OnStep()
    {
        var givesWay = MapScene.instance is { IsCounterLifted: true };
        if (givesWay == _hasGivenWay)
            return;
        _hasGivenWay = givesWay;
        _fade?.Stop();
        _fade = Get<ViewGroup>()!.FadeTo(givesWay ? 0 : 1, FadeSeconds).Delay(givesWay ? 0 : FadeSeconds / 2);
    }
}
