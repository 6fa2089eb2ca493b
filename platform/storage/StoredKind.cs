namespace Zintaro.Platform;

/// <summary>What a stored value is. The numbers stand in the players' files.</summary>
enum StoredKind : byte
{
    Int = 1,
    Float = 2,
    Text = 3,
    Deleted = 4,
}
