namespace VoZurovaRevevo.Triple;

/// <summary>A ghost in the shape of a spider.</summary>
public class Qv_Spider : SturdyGhost;
