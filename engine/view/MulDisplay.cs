namespace VoZurovaRevevo.Triple;

/// <summary>Shows a tall level part by part, from the last one down to the first.</summary>
public sealed class MulDisplay
{
    List<MulDisplayInfo> _parts = [];

    /// <summary>The part that is shown; -1 when the level has none.</summary>
    public int curIndex { get; private set; } = -1;

    public int GetCurDisplayTop() => curIndex < 0 ? -1 : _parts[curIndex].top;

    public int GetCurDisplayBottom() => curIndex < 0 ? -1 : _parts[curIndex].bottom;

    public void Init(List<MulDisplayInfo> parts)
    {
        _parts = parts;
        SetCurIndex(0, match: false);
    }

    /// <summary>Takes up a part. What it shows may match already when the camera has come there.</summary>
    public void SetCurIndex(int index, bool match)
    {
        if (!HasPart(index))
            return;
        curIndex = index;
        EventSystem.Instance.PushEvent(EventNames.UPDATE_MULDISPLAY_INDEX, _parts[index].bottom, _parts[index].top, match);
    }

    /// <summary>Moves the camera to a part and takes it up there; false when there is no such part.</summary>
    public bool MoveTo(int index, float yOffset, Action<bool> callback)
    {
        if (!HasPart(index))
        {
            callback(false);
            return false;
        }

        var seconds = Engine.Instance.engineConfig.Get(Tunables.mulDisplayMoveTime);
        var scene = PlayNewSceneObjs.instance;
        if (scene is { GameCamera: { } camera, displaySize: { } fitter })
            camera.Object.MoveTo(camera.Position with { Y = fitter.GetYMulDisplay(_parts[index].bottom) + yOffset }, seconds);
        GameManager.current!.After(seconds, () =>
        {
            SetCurIndex(index, match: true);
            callback(true);
        });
        return true;
    }

    public bool MoveNext(float yOffset, Action<bool> callback) => MoveTo(curIndex - 1, yOffset, callback);

    bool HasPart(int index) => (uint)index < (uint)_parts.Count;
}
