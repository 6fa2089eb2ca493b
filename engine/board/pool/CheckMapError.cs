using System.Text;

namespace VoZurovaRevevo.Triple;

/// <summary>Reports jewels that rest where they don't belong.</summary>
public sealed class CheckMapError : Singleton<CheckMapError>
{
    readonly HashSet<QvVector2Int> _places = [];

    public void Check(int levelID)
    {
        _places.Clear();
        StringBuilder? overlaps = null, mismatches = null;
        foreach (var jewel in GameManager.current!.poolManager.GetVisiableJewelList())
        {
            var (x, y) = ((int)jewel.Position.X, (int)jewel.Position.Y);
            if (!_places.Add(new QvVector2Int(x, y)))
                (overlaps ??= new StringBuilder()).Append($"{x},{y}|");
            if ((x, y) != (jewel.column, jewel.row))
                (mismatches ??= new StringBuilder()).Append($"{jewel.column},{jewel.row}|{x},{y}|");
        }

        if (overlaps is not null)
            EventSystem.Instance.PushEvent(EventNames.EVENT_SEND_OVERLAP_LOG_EVENT, $"{levelID}", overlaps.ToString());
        if (mismatches is not null)
            EventSystem.Instance.PushEvent(EventNames.EVENT_SEND_NOTMATCH_LOG_EVENT, $"{levelID}", mismatches.ToString());
    }
}
