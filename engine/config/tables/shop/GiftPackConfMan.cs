using ZintaroEngine;

/// <summary>Knows the packs that awards can name.</summary>
public sealed class GiftPackConfMan : ConfMan<GiftPackFlatBuf>
{
    readonly Dictionary<int, GiftPackInfo> _dict = [];

    public GiftPackInfo? GetInfo(int id) => _dict.GetValueOrDefault(id);

    protected override void Clear() => _dict.Clear();

    protected override void Add(GiftPackFlatBuf row, int index) =>
        _dict.Add(row.ID, new GiftPackInfo { id = row.ID, itemList = [.. (row.Items ?? "").Split('|').Select(Item)], appearace = row.Appearance });

    static GameItemConf Item(string text)
    {
        if (text.Split(',') is not [var id, var count, var minutes, ..])
            throw new InvalidDataException($"the item '{text}' lacks its id, count or minutes");
        return new GameItemConf(int.Parse(id), int.Parse(count), int.Parse(minutes));
    }
}
