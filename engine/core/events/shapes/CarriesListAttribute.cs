namespace VoZurovaRevevo.Core;

/// <summary>The event carries several values, which the record reads.</summary>
public sealed class CarriesListAttribute<T> : PayloadAttribute where T : struct, IPayload<T>
{
    public override string Wanted => $"the values of {typeof(T).Name}";

    public override bool Fits(object? payload) => T.Read(payload) is not null;
}
