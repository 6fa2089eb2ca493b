namespace VoZurovaRevevo.Triple;

/// <summary>A ghost in the shape of a ball of hair.</summary>
public class Qv_HairBall : SturdyGhost;
