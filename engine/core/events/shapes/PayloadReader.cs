namespace VoZurovaRevevo.Core;

/// <summary>Reads a long list of values of which the last may be left out.</summary>
public ref struct PayloadReader(ReadOnlySpan<object?> values)
{
    readonly ReadOnlySpan<object?> _values = values;

    /// <summary>Whether a value that was read had another type.</summary>
    public bool Failed { get; private set; }

    /// <summary>The value at that place, or the usual one where the list is shorter. Null fits where null is usual.</summary>
    public T At<T>(int index, T usual)
    {
        if (index >= _values.Length)
            return usual;
        if (_values[index] is T value)
            return value;
        Failed |= _values[index] is not null || usual is not null;
        return usual;
    }
}
