namespace ZintaroEngine;

/// <summary>Reads tables that need no manager.</summary>
public static class TableFile
{
    /// <summary>Where the table of a kind of row lies among the shipped files.</summary>
    public static string PathOf<TRow>() where TRow : TableRow => $"GameData/{typeof(TRow).Name.Replace("FlatBuf", "")}.data";

    /// <summary>The rows of the table of their kind.</summary>
    public static IEnumerable<TRow> ReadRows<TRow>() where TRow : TableRow, ITableRow, new() => ReadRows<TRow>(PathOf<TRow>());

    /// <summary>The rows of a shipped table; a missing or damaged one has none, and the log says so.</summary>
    public static IEnumerable<TRow> ReadRows<TRow>(string path) where TRow : TableRow, ITableRow, new()
    {
        if (AssetSyncLoader.LoadDataFromFB(path) is not { } file)
            yield break;
        if (!ListFlatBuf<TRow>.TryGetRootAs(file, out var rows))
        {
            DebugWrap.LogError($"The table {path} is damaged and stays empty.");
            yield break;
        }

        for (var i = 0; i < rows.DataListLength; i++)
            yield return rows.GetDataList(i)!;
    }
}
