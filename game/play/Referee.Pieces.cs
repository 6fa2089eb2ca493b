
namespace VoZurovaRevevo.Triple;

/// <content>Keeps the map of the pieces in step with what they say.</content>
public sealed partial class Referee
{
    static void Mirror(string cmd, object? p)
    {
        switch (cmd)
        {
            case EventNames.EVENT_UPDATE_JEWEL_ARRAY when JewelStep.Read(p) is { } step:
                Loop.poolManager.UpdateJewelArray(step.jewel, step.fromColumn, step.fromRow, step.column, step.row);
                break;
            case EventNames.EVENT_JEWEL_ONENABLE when JewelAtCell.Read(p) is var (jewel, column, row):
                Loop.poolManager.UpdateMoveDesData(jewel, column, row);
                break;
            case EventNames.EVENT_JEWEL_ONDISABLE when JewelAtCell.Read(p) is var (jewel, column, row):
                if (Loop.poolManager.GetJewel(column, row) == jewel)
                    MoveDesData.Instance.SetJewelMap(column, row, false);
                break;
            case EventNames.EVENT_SET_JEWEL_ALLOWMOVE when JewelAllowed.Read(p) is var (allow, jewel):
                if (allow)
                    MovingJewelManager.Instance.Del(jewel);
                else
                    MovingJewelManager.Instance.Add(jewel);
                break;
            case EventNames.EVENT_SET_TROPHYREJECT_FLAG when CellReserved.Read(p) is var (column, row, reserved):
                Loop.level.SetTrophyRejectFlag(column, row, reserved);
                break;
            default:
                Payloads.Unread(cmd, p);
                break;
        }
    }
}
