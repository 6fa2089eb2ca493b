namespace ZintaroTools;

/// <summary>How far a run is.</summary>
public readonly record struct RunProgress(int Done, int All, TimeSpan Took)
{
    public override string ToString()
    {
        var rate = Done / Math.Max(Took.TotalSeconds, 0.001);
        var left = TimeSpan.FromSeconds(Done == 0 ? 0 : Math.Ceiling((All - Done) / rate));
        return $"{Done} of {All}, {rate:0.0} plays a second, {(int)left.TotalMinutes}:{left.Seconds:00} left";
    }
}
