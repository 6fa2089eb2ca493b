using System.Text.Json;

namespace ZintaroTools;

/// <summary>A brush of the designer's own: some elements, by their ids.</summary>
public sealed class UserDefineCell(List<int> ids)
{
    public UserDefineCell(IEnumerable<JsonElement> values) : this(values.Select(value => value.GetInt32()).ToList())
    {
    }

    public List<int> itemIdList { get; } = ids;
}
