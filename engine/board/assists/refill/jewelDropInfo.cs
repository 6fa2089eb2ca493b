namespace VoZurovaRevevo.Triple;

/// <summary>A piece that waits to come in: its way, and the colour that was planned for it; NONE for any.</summary>
public sealed record jewelDropInfo(DropPathInfo dropPath, GameEnum.jewelColor color);
