
namespace VoZurovaRevevo.Triple;

/// <content>Keeps the map of the pieces in step with what they say.</content>
public sealed partial class Referee
{
    static void Mirror(string cmd, object?[] p)
    {
        switch (cmd)
        {
            case EventNames.EVENT_UPDATE_JEWEL_ARRAY:
                Loop.poolManager.UpdateJewelArray((Qv_Jewel)p[0]!, (int)p[1]!, (int)p[2]!, (int)p[3]!, (int)p[4]!);
                break;
            case EventNames.EVENT_JEWEL_ONENABLE:
                Loop.poolManager.UpdateMoveDesData((Qv_Jewel)p[0]!, (int)p[1]!, (int)p[2]!);
                break;
            case EventNames.EVENT_JEWEL_ONDISABLE:
                if (Loop.poolManager.GetJewel((int)p[1]!, (int)p[2]!) == p[0])
                    MoveDesData.Instance.SetJewelMap((int)p[1]!, (int)p[2]!, false);
                break;
            case EventNames.EVENT_SET_JEWEL_ALLOWMOVE:
                if ((bool)p[0]!)
                    MovingJewelManager.Instance.Del((Qv_Jewel)p[1]!);
                else
                    MovingJewelManager.Instance.Add((Qv_Jewel)p[1]!);
                break;
            case EventNames.EVENT_SET_TROPHYREJECT_FLAG:
                Loop.level.SetTrophyRejectFlag((int)p[0]!, (int)p[1]!, (bool)p[2]!);
                break;
        }
    }
}
