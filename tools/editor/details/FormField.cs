namespace ZintaroTools;

/// <summary>A number input that belongs to one field of a record.</summary>
public sealed class FormField<T>(string label, string tip, Func<T, int> read, Action<T, int> write) : NumberInput(label, tip)
{
    public void Read(T record) => Show(read(record));

    public void Write(T record) => write(record, Value);
}
