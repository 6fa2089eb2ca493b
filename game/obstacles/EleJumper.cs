namespace VoZurovaRevevo.Triple;

/// <summary>The snail.</summary>
public class EleJumper : MoveEle;
