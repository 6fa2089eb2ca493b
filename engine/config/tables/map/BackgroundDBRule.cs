using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The chapters of the map follow each other without a gap, and each has its scene and its world.</summary>
public sealed class BackgroundDBRule : TableRule<BackgroundDBFlatBuf>
{
    protected override IEnumerable<(int Row, string Sentence)> Check(List<BackgroundDBFlatBuf> rows)
    {
        for (var i = 0; i < rows.Count; i++)
        {
            var start = i == 0 ? 1 : rows[i - 1].EndLevId + 1;
            if (rows[i].StartLevId != start || rows[i].EndLevId < start)
                yield return (i, $"the chapter must begin at level {start} and end behind it");
            if (string.IsNullOrEmpty(rows[i].LevelMapName))
                yield return (i, "the chapter has no scene");
            if (!BackgroundConfMan.BACKGROUND_PATH.ContainsKey(rows[i].BackgroundIndex))
                yield return (i, $"there is no world {rows[i].BackgroundIndex}");
        }

        if (rows.Count == 0)
            yield return (Table, "the map has no chapters");
    }
}
