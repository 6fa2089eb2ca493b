namespace Zintaro.Platform;

/// <summary>An instrument with the row that it plays; a null step lets the one before sound on.</summary>
sealed record Layer(Instrument Instrument, List<Pitch[]?> Row);
