using System.Numerics;
using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Takes what lies on a cell of a belt to the next one, and calls back when it is there.</summary>
public sealed class ConveyorProcess : Singleton<ConveyorProcess>
{
    public IEnumerator<Wait> ConveyorJewelAndPosMove(ConveyorInfo info, Qv_Jewel jewel, Vector3 endPos, Action? callBack, float time)
    {
        jewel.Object.MoveTo(new Vector2(endPos.X, endPos.Y), time);
        return ConveyorJewelAndPosTrans(info, jewel, endPos, callBack, time);
    }

    public IEnumerator<Wait> ConveyorJewelAndPosTrans(ConveyorInfo info, Qv_Jewel jewel, Vector3 endPos, Action? callBack, float time)
    {
        yield return Wait.Seconds(time);
        if (jewel.IsActive)
            jewel.PutAt((int)endPos.X, (int)endPos.Y);
        callBack?.Invoke();
    }

    public IEnumerator<Wait> ConveyorBlockAndPosMove(ConveyorInfo info, Block block, Vector3 endPos, Action? callBack, itemDataType dataType, float time)
    {
        block.Object.MoveTo(new Vector2(endPos.X, endPos.Y), time);
        return ConveyorBlockAndPosTrans(info, block, endPos, callBack, dataType, time);
    }

    public IEnumerator<Wait> ConveyorBlockAndPosTrans(ConveyorInfo info, Block block, Vector3 endPos, Action? callBack, itemDataType dataType, float time)
    {
        yield return Wait.Seconds(time);
        var (column, row) = ((int)endPos.X, (int)endPos.Y);
        block.SetLocation(column, row);
        var name = dataType == itemDataType.topJewel ? EventNames.EVENT_SET_MAP_TOP_BLOCK : EventNames.EVENT_SET_MAP_BLOCK;
        EventSystem.Instance.PushSynchronizationEvent(name, block, column, row);
        callBack?.Invoke();
    }
}
