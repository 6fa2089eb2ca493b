/// <summary>Whether the cloud services can be used.</summary>
public enum DependencyStatus
{
    Available = 0,

    /// <summary>The settings turn them off.</summary>
    UnavailableDisabled = 1,

    /// <summary>Nobody has checked yet.</summary>
    UnavailableOther = 7,
}
