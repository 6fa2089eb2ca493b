namespace VoZurovaRevevo.Triple;

/// <summary>Packs the extra values of cells: a word holds layer, column, row, the number of the value, and the value itself.</summary>
/// <remarks>The key of a value is its word without the value. Version 0 has its own layout; all later ones share the other.</remarks>
public static class ExValueUtil
{
    /// <summary>A value that is not there; it is never written.</summary>
    public const int Absent = -1;

    /// <summary>Where the editor finds the flags of a gravity cell.</summary>
    public static readonly BitField GRAVITY_DROP = new(18, 14);

    /// <summary>The layout of version 0.</summary>
    public static readonly BitField
        ITEMDATATYPE_START_LENGTH = new(0, 4), COL_START_LENGTH = new(4, 4), ROW_START_LENGTH = new(8, 4), INDEX_START_LENGTH = new(12, 4), DATA_START_LENGTH = new(16, 16);

    /// <summary>The layout of all later versions.</summary>
    public static readonly BitField
        ITEMDATATYPE_START_LENGTH1 = new(0, 4), COL_START_LENGTH1 = new(4, 5), ROW_START_LENGTH1 = new(9, 5), INDEX_START_LENGTH1 = new(14, 4), DATA_START_LENGTH1 = new(18, 14);

    const int WordLength = 32;

    /// <summary>The highest value that the newest layout has room for.</summary>
    public static int Highest => (1 << DATA_START_LENGTH1.Length) - 1;

    public static BitField ItemDataTypeByte(int version) => version == 0 ? ITEMDATATYPE_START_LENGTH : ITEMDATATYPE_START_LENGTH1;

    public static BitField ColByte(int version) => version == 0 ? COL_START_LENGTH : COL_START_LENGTH1;

    public static BitField RowByte(int version) => version == 0 ? ROW_START_LENGTH : ROW_START_LENGTH1;

    public static BitField IndexByte(int version) => version == 0 ? INDEX_START_LENGTH : INDEX_START_LENGTH1;

    public static BitField DataByte(int version) => version == 0 ? DATA_START_LENGTH : DATA_START_LENGTH1;

    public static int CreateKey(itemDataType dataType, int col, int row, int index, int version)
    {
        var word = ItemDataTypeByte(version).Set((int)dataType) | ColByte(version).Set(col) | RowByte(version).Set(row)
            | IndexByte(version).Set(index);
        return (int)(word >> DataByte(version).Length);
    }

    public static int MergeKeyAndValue(int key, int value, int version) =>
        (int)ByteUtil.Merge(KeyByte(version).Set(key), DataByte(version).Set(value));

    public static int GetKey(int v, int version) => (int)KeyByte(version).Get(v);

    public static int GetData(int v, int version) => (int)DataByte(version).Get(v);

    /// <summary>The values by their keys; the same key twice makes the file invalid.</summary>
    public static Dictionary<int, int> ListToDict(List<int> exValueList, int version)
    {
        var values = new Dictionary<int, int>(exValueList.Count);
        foreach (var word in exValueList)
            if (!values.TryAdd(GetKey(word, version), GetData(word, version)))
                throw new FormatException($"The extra value {GetKey(word, version)} stands there twice.");
        return values;
    }

    public static List<int> DictToList(Dictionary<int, int> exValueDict, int version)
    {
        var words = new List<int>(exValueDict.Count);
        foreach (var (key, value) in exValueDict)
            if (value != Absent)
                words.Add(MergeKeyAndValue(key, value, version));
        return words;
    }

    /// <summary>The same values with the keys of the newest layout.</summary>
    public static Dictionary<int, int> ToNewest(Dictionary<int, int> exValueDict, int version)
    {
        if (version != 0)
            return exValueDict;

        var values = new Dictionary<int, int>(exValueDict.Count);
        foreach (var (key, value) in exValueDict)
        {
            var word = key << DataByte(version).Length;
            values[CreateKey((itemDataType)ItemDataTypeByte(version).Get(word), (int)ColByte(version).Get(word),
                (int)RowByte(version).Get(word), (int)IndexByte(version).Get(word), GameDefine.CONFIG_FORMAT_VERSION)] = value;
        }

        return values;
    }

    static BitField KeyByte(int version) => new(0, WordLength - DataByte(version).Length);
}
