using System.Reflection;

namespace VoZurovaRevevo.Triple;

/// <summary>A report of what the player did. Each kind adds texts of its own, whose names and order are those on the wire.</summary>
public class UserData
{
    public string message { get; set; } = "";
    public string version { get; set; } = "";
    public string level { get; set; } = "";
    public string type { get; set; } = "";
    public string id { get; set; } = "";
    public string platform { get; set; } = "";

    /// <summary>The fields of this class and then those of the kind, each in the order of their declaration.</summary>
    public string ToJson()
    {
        var fields = new OrderedDictionary<string, object?>();
        var declared = GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance);
        foreach (var field in declared.OrderBy(static field => (field.DeclaringType != typeof(UserData), field.MetadataToken)))
            fields[field.Name] = field.GetValue(this);
        return JsonText.Write(fields);
    }
}
