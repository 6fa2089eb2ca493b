namespace VoZurovaRevevo.Triple;

/// <summary>What a missile or a dart was sent to; it decides how the cell is hit on arrival.</summary>
public enum TargetKind { Jewel, block, Crate, Boss, puzzle, fake }
