namespace VoZurovaRevevo.Triple;

/// <summary>What the way of falling pieces must know of a teleporter.</summary>
public sealed record Rec_TeleporterInfo(bool isDown, bool hasTarget, int targetCol, int targetRow);
