namespace Zintaro.Platform;

/// <summary>What masks do to a view.</summary>
public enum Masking : byte
{
    /// <summary>Nothing.</summary>
    None,

    /// <summary>The view is seen only where a mask lies.</summary>
    Inside,

    /// <summary>The view is seen only where no mask lies.</summary>
    Outside,
}
