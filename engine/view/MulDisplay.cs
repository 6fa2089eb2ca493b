namespace VoZurovaRevevo.Triple;

/// <summary>Shows a tall level part by part. Play begins on its second part, which lies above the first, and steps down.</summary>
public sealed class MulDisplay
{
    List<MulDisplayInfo> mulDiaplayInfoList = [];

    /// <param name="hasMoved">False when there was no part to move to.</param>
    public delegate void MoveCallBack(bool hasMoved);

    /// <summary>The part that is shown; -1 when the level has none.</summary>
    public int curIndex { get; private set; } = -1;

    public MulDisplayInfo? curInfo => curIndex < 0 ? null : mulDiaplayInfoList[curIndex];

    public void Init(List<MulDisplayInfo> parts)
    {
        mulDiaplayInfoList = parts;
        SetCurIndex(0, match: false);
    }

    /// <summary>Takes up a part and tells everybody. What it shows may match already when the camera has come there.</summary>
    public void SetCurIndex(int index, bool match)
    {
        if (!HasPart(index))
            return;
        curIndex = index;
        EventSystem.Instance.PushEvent(EventNames.UPDATE_MULDISPLAY_INDEX, curInfo!.bottom, curInfo.top, match);
    }

    public int GetCurDisplayTop() => curInfo?.top ?? -1;

    public int GetCurDisplayBottom() => curInfo?.bottom ?? -1;

    /// <summary>Moves the camera to a part and takes that up on arrival. The call tells whether there is such a part.</summary>
    public bool MoveTo(int index, float yOffset, MoveCallBack? callback)
    {
        if (!HasPart(index))
        {
            callback?.Invoke(false);
            return false;
        }

        // The game goes on after the same time where nobody looks.
        var seconds = Engine.Instance.engineConfig.Get(Tunables.mulDisplayMoveTime);
        PlayNewSceneObjs.instance?.displaySize?.MoveToPart(mulDiaplayInfoList[index], yOffset, seconds);
        World.Current.Motion.Change(0, 1, seconds, static _ => { }, GameManager.current?.Object).Then(() =>
        {
            SetCurIndex(index, match: true);
            callback?.Invoke(true);
        });
        return true;
    }

    public bool MoveNext(float yOffset, MoveCallBack? callback) => MoveTo(curIndex - 1, yOffset, callback);

    bool HasPart(int index) => (uint)index < (uint)mulDiaplayInfoList.Count;
}
