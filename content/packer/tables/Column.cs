using System.Globalization;
using Google.FlatBuffers;

namespace Zintaro.Content;

/// <summary>One column of a table: it reads its cells and writes them into the slot of its place.</summary>
public sealed record Column(string Name, ColumnType Type)
{
    /// <summary>What a cell means, or null when it does not fit the column.</summary>
    public object? Parse(string cell)
    {
        const NumberStyles whole = NumberStyles.Integer;
        var culture = CultureInfo.InvariantCulture;
        return Type switch
        {
            ColumnType.i8 => sbyte.TryParse(cell, whole, culture, out var number) ? number : null,
            ColumnType.i16 => short.TryParse(cell, whole, culture, out var number) ? number : null,
            ColumnType.u16 => ushort.TryParse(cell, whole, culture, out var number) ? number : null,
            ColumnType.i32 => int.TryParse(cell, whole, culture, out var number) ? number : null,
            ColumnType.u32 => uint.TryParse(cell, whole, culture, out var number) ? number : null,
            ColumnType.f32 => float.TryParse(cell, NumberStyles.Float, culture, out var number) && float.IsFinite(number) ? number : null,
            _ => cell,
        };
    }

    /// <summary>Writes a value that <see cref="Parse"/> gave; texts lie outside of the row and come as their offset.</summary>
    public static void Write(FlatBufferBuilder builder, int slot, object value)
    {
        switch (value)
        {
            case sbyte number: builder.AddSbyte(slot, number, 0); break;
            case short number: builder.AddShort(slot, number, 0); break;
            case ushort number: builder.AddUshort(slot, number, 0); break;
            case int number: builder.AddInt(slot, number, 0); break;
            case uint number: builder.AddUint(slot, number, 0); break;
            case float number: builder.AddFloat(slot, number, 0); break;
            case StringOffset text: builder.AddOffset(slot, text.Value, 0); break;
        }
    }
}
