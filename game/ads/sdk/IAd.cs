namespace Provane.Adrotator;

/// <summary>One ad, from its load to its end.</summary>
public interface IAd
{
    event Action? Loaded;

    event Action<string>? FailedToLoad;

    /// <summary>It was seen, and has earned this.</summary>
    event Action<AdValue>? Paid;

    /// <summary>Who has served it, for the reports.</summary>
    string MediationAdapterClassName { get; }

    void Load(AdRequest request);

    void Show();

    void Destroy();
}
