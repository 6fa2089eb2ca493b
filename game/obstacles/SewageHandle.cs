namespace VoZurovaRevevo.Triple;

/// <summary>Knows where sewage lies under the pieces. No board has any yet.</summary>
public sealed class SewageHandle : Singleton<SewageHandle>
{
    /// <summary>The sewage of a cell, if its part of the board is shown.</summary>
    public EleSewage? GetSewageAtLocationInView(int col, int row) => null;
}
