namespace VoZurovaRevevo.Core;

/// <summary>The event may also come without values: as the empty text when it is queued, else as the empty list.</summary>
public sealed class CarriesNothingAttribute : PayloadAttribute
{
    public override string Wanted => "nothing";

    public override bool Fits(object? payload) => payload is null or "" or object?[] { Length: 0 };
}
