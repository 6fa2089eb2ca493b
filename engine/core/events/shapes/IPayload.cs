namespace VoZurovaRevevo.Core;

/// <summary>A record that reads the several values of an event.</summary>
public interface IPayload<T> where T : struct, IPayload<T>
{
    /// <summary>Null when the values are not those of this record.</summary>
    static abstract T? Read(object? param);
}
