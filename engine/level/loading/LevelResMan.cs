namespace VoZurovaRevevo.Triple;

/// <summary>Which file holds which level.</summary>
public sealed class LevelResMan
{
    /// <summary>The bare names of the level files, by level.</summary>
    public OrderedDictionary<int, string> levelResDict { get; } = [];

    /// <summary>The levels that were last read, ascending.</summary>
    public List<int> levelIdList { get; } = [];

    /// <summary>False when the list has a faulty line; it is not written then.</summary>
    public bool IsWhole { get; private set; } = true;

    /// <summary>Reads the list up to its first faulty line.</summary>
    public void Load(string filePath, bool isEditor) => Read(filePath, LevelLoader.ReadList(filePath, isEditor, LevelLoader.Folder));

    /// <inheritdoc cref="Load"/>
    public void Read(string filePath, IEnumerable<string> lines)
    {
        levelResDict.Clear();
        levelIdList.Clear();
        IsWhole = true;
        foreach (var line in lines)
        {
            if (line.Split('\t') is not [var number, var name])
            {
                DebugWrap.LogError($"{filePath}: a line has not two parts: {line}");
                IsWhole = false;
                continue;
            }

            if (!int.TryParse(number, out var id) || !levelResDict.TryAdd(id, name.Replace(" ", "")))
            {
                DebugWrap.LogError($"{filePath}: the list ends before the line {line}");
                IsWhole = false;
                break;
            }

            levelIdList.Insert(~levelIdList.BinarySearch(id), id);
        }
    }

    /// <summary>The file of a level; one that is not listed has its usual name.</summary>
    public string GetLevelRes(int id) => levelResDict.TryGetValue(id, out var name) ? name : $"lev_{id}";

    /// <summary>The first level that uses a file, or -1.</summary>
    public int CheckResResRef(string? res)
    {
        if (!string.IsNullOrEmpty(res))
            foreach (var (id, name) in levelResDict)
                if (name == res)
                    return id;
        return -1;
    }

    public OrderedDictionary<int, string> GetAllLevels() => levelResDict;

    public void UpdateRes(int id, string res) => levelResDict[id] = res;

    public void RemoveId(int id) => levelResDict.Remove(id);

    /// <summary>Writes the list; false when that failed, or the list was not read whole and would lose rows.</summary>
    public bool Save(string filePath) =>
        LevelLoader.WriteList(filePath, IsWhole, levelResDict.Select(entry => $"{entry.Key}\t{entry.Value}"));
}
