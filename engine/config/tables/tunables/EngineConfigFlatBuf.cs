using ZintaroEngine;

namespace QvEngineFB;

/// <summary>A number that tunes the engine.</summary>
public sealed class EngineConfigFlatBuf : TableRow, ITableRow
{
    public static TableColumns Columns { get; } = new("Key:text,Value:f32");

    public string? Key => Text(0);
    public float Value => F32(1);
}
