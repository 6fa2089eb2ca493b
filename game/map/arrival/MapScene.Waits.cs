/// <content>The routines of an arrival wait for each other here, so that the map can tell what holds it.</content>
public sealed partial class MapScene
{
    static readonly MapWait[] Covers = [MapWait.Loading, MapWait.AnyWindow, MapWait.Reward];

    readonly List<string> _waits = [];

    /// <summary>Whether nothing lies over the map, and no reward waits for its turn to.</summary>
    bool IsFree => !Array.Exists(Covers, cover => cover.Holds(this));

    /// <summary>What the map is waiting for, in words; empty when it is at rest.</summary>
    public string WaitingFor() => string.Join("; ", _waits);

    /// <summary>Waits for the end of each, one after the other.</summary>
    /// <param name="who">The routine that waits: "the walk".</param>
    public Wait WaitFor(string who, params MapWait[] list) => Wait.Run(WaitForEach(who, list));

    /// <summary>Waits until none of them holds.</summary>
    /// <param name="period">Seconds between two looks; 0 for each step.</param>
    public Wait WaitForAll(string who, float period, params MapWait[] list) => Wait.Run(WaitUntilFree(who, period, list));

    /// <summary>Names something that takes time in <see cref="WaitingFor"/>, until the result is disposed.</summary>
    public IDisposable Busy(string what)
    {
        _waits.Add(what);
        return new Note(_waits, what);
    }

    IEnumerator<Wait> WaitForEach(string who, MapWait[] list)
    {
        foreach (var wait in list)
        {
            if (!wait.Holds(this))
                continue;
            using var note = Busy($"{who} waits for {wait.Name}");
            while (wait.Holds(this))
                yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> WaitUntilFree(string who, float period, MapWait[] list)
    {
        while (Array.Find(list, wait => wait.Holds(this)) is { } wait)
        {
            using var note = Busy($"{who} waits for {wait.Name}");
            while (wait.Holds(this))
                yield return Wait.Seconds(period);
        }
    }

    sealed class Note(List<string> notes, string text) : IDisposable
    {
        public void Dispose() => notes.Remove(text);
    }
}
