namespace VoZurovaRevevo.Triple;

/// <summary>Knows where sewage lies under the pieces. No board has any yet.</summary>
public sealed class SewageHandle : Singleton<SewageHandle>
{
    public EleSewage? GetSewageAtLocation(int pCol, int pRow) => null;

    /// <summary>The sewage of a cell, if its part of the board is shown.</summary>
    public EleSewage? GetSewageAtLocationInView(int col, int row) => GetSewageAtLocation(col, row) is { inView: true } sewage ? sewage : null;

    public int sewageCount { get; set; }

    public int sewageTankCount { get; set; }

    public void ClearSewage()
    {
    }
}
