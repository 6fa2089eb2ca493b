namespace VoZurovaRevevo.Core;

/// <summary>The event carries one value.</summary>
public sealed class CarriesAttribute<T> : PayloadAttribute
{
    public override string Wanted => typeof(T).Name;

    public override bool Fits(object? payload) => payload is T;
}
