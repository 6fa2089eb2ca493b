namespace VoZurovaRevevo.Triple;

/// <summary>A jar that throws bubbles.</summary>
public class EleTrophyPufferfish : EleTrophy;
