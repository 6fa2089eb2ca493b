using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>No row ends its table early, as a key that stands twice does.</summary>
public sealed class WholeTablesRule : IContentRule
{
    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var tables = ConfigManager.Instance;
        tables.Load();
        return typeof(ConfigManager).GetProperties()
            .Where(property => property.PropertyType.IsAssignableTo(typeof(ITableMan)))
            .Select(property => (ITableMan)property.GetValue(tables)!)
            .Where(table => table.Fault is not null)
            .Select(table => sources.InRow(table.File, table.Fault!.Value.Row, table.Fault.Value.Reason));
    }
}
