namespace Zintaro.Content;

/// <summary>What a column holds, by the names that the sheets use.</summary>
public enum ColumnType
{
    i8,
    i16,
    u16,
    i32,
    u32,
    f32,
    text,
}
