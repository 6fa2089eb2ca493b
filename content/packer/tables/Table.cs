using Google.FlatBuffers;

namespace Zintaro.Content;

/// <summary>A table as the game reads it: columns and rows.</summary>
public sealed record Table(IReadOnlyList<Column> Columns, IReadOnlyList<SheetRow> Rows)
{
    /// <summary>A root with one list of rows; the column at place k lies in slot k, and what is absent takes no room.</summary>
    public byte[] ToBytes()
    {
        var builder = new FlatBufferBuilder(1024);
        var rows = new int[Rows.Count];
        for (var i = 0; i < rows.Length; i++)
            rows[i] = WriteRow(builder, Rows[i].Values);

        builder.StartVector(sizeof(int), rows.Length, sizeof(int));
        for (var i = rows.Length - 1; i >= 0; i--)
            builder.AddOffset(rows[i]);
        var list = builder.EndVector();
        builder.StartTable(1);
        builder.AddOffset(0, list.Value, 0);
        builder.Finish(builder.EndTable());
        return builder.SizedByteArray();
    }

    int WriteRow(FlatBufferBuilder builder, object?[] values)
    {
        // A text must be written before its row is begun.
        var ready = Array.ConvertAll(values, value => value is string text ? builder.CreateSharedString(text) : value);
        builder.StartTable(Columns.Count);
        for (var slot = 0; slot < ready.Length; slot++)
        {
            if (ready[slot] is { } value)
                Column.Write(builder, slot, value);
        }

        return builder.EndTable();
    }
}
