/// <summary>A band with the targets that the level has missed, and how much of each was done.</summary>
public sealed class MissedTargets : Component
{
    public FruitCounter[] Counters { get; private set; } = [];

    public static MissedTargets On(Layout window)
    {
        var band = window.Band();
        var row = band.Row(gap: 40).Object;
        return band.Object.Add<MissedTargets>(missed =>
            missed.Counters = [.. Enumerable.Range(0, Level.MostTargets).Select(_ => FruitCounter.On(row, CounterLook.Below))]);
    }

    /// <summary>Fills the band, which is hidden when nothing was missed.</summary>
    public void Show()
    {
        var missed = QvMapData.Instance.MissedTargets().ToList();
        Object.Active = missed.Count > 0;
        for (var i = 0; i < Counters.Length; i++)
        {
            Counters[i].Object.Active = i < missed.Count;
            if (i >= missed.Count)
                continue;
            Counters[i].SetObstacleName(missed[i].targetType, missed[i]);
            Counters[i].SetCount(missed[i].currentNum, notCheck: true, maxNum: missed[i].Amount);
        }
    }
}
