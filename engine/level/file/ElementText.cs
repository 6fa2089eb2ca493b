using System.Collections.Immutable;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VoZurovaRevevo.Triple;

/// <summary>An element with its settings, as one line of text: its id in the catalogue, and then <c>key=value</c> for all that is not as usual.</summary>
/// <remarks>
/// The keys are those of its settings in a level file (<c>295 FTC=2</c>), and these: <c>v1</c> to <c>v4</c> for the extra values of its cell,
/// <c>size=2x3</c> for a ghost wall, <c>drops=128,194</c> for the list of a spawner, <c>line=1&gt;&gt;^</c> for a jump line that begins here.
/// </remarks>
public sealed class ElementText
{
    const string Size = "size", Drops = "drops", Line = "line";

    /// <summary>The keys of settings that only tell where and what their element is.</summary>
    static readonly string[] PlaceKeys = ["C", "R", "W", "H", "DT", "IT"];

    readonly N_ItemConfig _record;
    readonly Dictionary<string, string> _values;

    public ElementText(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        _record = N_ItemConfigs.Instance.GetItemConfig(int.Parse(words[0])) ?? throw new FormatException($"The catalogue has no element {words[0]}.");
        _values = words[1..].Select(word => word.Split('=', 2)).ToDictionary(pair => pair[0], pair => pair[^1]);
    }

    public N_ItemConfig Record => _record;

    public itemDataType Layer => _record.dataType;

    /// <summary>The cells that the element takes in its layer, counted from its own cell.</summary>
    public ImmutableArray<FootprintCell> Footprint => Make(0, 0).GetNeedsGirds();

    /// <summary>The cells of the jump line that begins with the element, counted from its own cell.</summary>
    public IEnumerable<QvVector2Int> Way
    {
        get
        {
            if (!_values.TryGetValue(Line, out var line))
                yield break;
            var cell = new QvVector2Int(0, 0);
            yield return cell;
            foreach (var step in line[1..].Select(arrow => ChainItemInfo.GetNextOffset((eleDir)BoardText.Arrows.IndexOf(arrow))))
                yield return cell = new QvVector2Int(cell.x + step.x, cell.y + step.y);
        }
    }

    /// <summary>The text of what lies in a layer of a cell; null for nothing, and for a further cell of a bigger element.</summary>
    public static string? Of(N_LevelConfig level, itemDataType layer, int c, int r)
    {
        if (level.GetItemConfigInGird(layer, c, r) is not { isPlaceHolder: false } item)
            return null;
        List<string> words = [$"{item.id}"];
        if (item.dynamicValue is { } settings)
            words.AddRange(settings.GetJsonDict().Where(pair => !PlaceKeys.Contains(pair.Key)).Select(pair => $"{pair.Key}={pair.Value}"));
        if (GameEnumFunc.IsChangeAbleSize(item.itemType))
            words.Add($"{Size}={item.size.x}x{item.size.y}");
        for (var index = 1; index <= N_LevelConfig.ValuesOfACell; index++)
            if (level.GetExValue(c, r, layer, index) is var value and not ExValueUtil.Absent)
                words.Add($"v{index}={value}");
        if (item.itemType == itemType.SPAWN && item.spawnConfig.itemIdList.Count > 0)
            words.Add($"{Drops}={string.Join(',', item.spawnConfig.itemIdList)}");
        if (layer != itemDataType.jumperline)
            return string.Join(' ', words);
        return level.jumpLineDict.FirstOrDefault(line => line.Value.IndexOf(Utils.Coordinate2Int(c, r)) == 0) is { Value: { } cells, Key: var number }
            ? $"{words[0]} {Line}={number}{string.Concat(cells.Zip(cells.Skip(1), Arrow))}"
            : null;
    }

    /// <summary>Puts it into a level, with its own cell there.</summary>
    public void Put(N_LevelConfig level, int c, int r)
    {
        var item = Make(c, r);
        foreach (var cell in item.GetNeedsGirds())
            level.SetItemId(c + cell.Dx, r + cell.Dy, Layer, cell.Id);
        level.SetItemConfig(c, r, Layer, item);
        if (item.dynamicValue is { } settings)
            level.dynamicConfigDict[N_LevelConfig.LinkGirds_GetId(Layer, c, r)] = settings;
        if (_values.TryGetValue(Drops, out var ids))
        {
            item.spawnConfig = level.spawnConfigDict[Utils.Coordinate2Int(c, r)] = new SpawnConfig { col = c, row = r, show = true };
            item.spawnConfig.itemIdList.AddRange(ids.Split(',').Select(int.Parse));
        }

        foreach (var (key, value) in _values.Where(pair => IsExtraValue(pair.Key)))
            level.ModifyExValue(c, r, Layer, key[1] - '0', int.Parse(value));
        foreach (var cell in Way)
        {
            level.AddJumpline(_values[Line][0] - '0', c + cell.x, r + cell.y);
            level.SetItemId(c + cell.x, r + cell.y, itemDataType.jumperline, GameDefine.JUMPITEMID_DEFAULT);
        }
    }

    static bool IsExtraValue(string key) => key is ['v', var index] && index - '0' is >= 1 and <= N_LevelConfig.ValuesOfACell;

    static char Arrow(int from, int to)
    {
        var ((c, r), (nextColumn, nextRow)) = (Utils.Int2Coordinate(from), Utils.Int2Coordinate(to));
        return BoardText.Arrows[(int)(nextColumn > c ? eleDir.right : nextColumn < c ? eleDir.left : nextRow > r ? eleDir.up : eleDir.down)];
    }

    N_ItemConfig Make(int c, int r)
    {
        var item = ItemConfigFactory.CreateItemConfig((int)_record.itemType);
        item.CopyData(_record);
        item.dynamicValue = _record.haveDynamicData ? ItemConfigFactory.CreateItemConf((int)_record.itemType) : null;
        var sides = _values.TryGetValue(Size, out var size) ? Array.ConvertAll(size.Split('x'), int.Parse) : [_record.size.x, _record.size.y];
        item.dynamicValue?.SetPos(c, r, new QvVector2Int(sides[0], sides[1]));

        var json = item.dynamicValue?.GetJsonDict() ?? new JsonObject();
        foreach (var (key, value) in _values.Where(pair => pair.Key is not (Size or Drops or Line) && !IsExtraValue(pair.Key)))
            json[key] = json.ContainsKey(key) ? int.Parse(value) : throw new FormatException($"The element {_record.id} has no setting {key}.");
        using var parsed = JsonDocument.Parse(json.ToJsonString());
        item.dynamicValue?.Set(parsed.RootElement);
        return item;
    }
}
