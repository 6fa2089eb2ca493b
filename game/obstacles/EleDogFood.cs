namespace VoZurovaRevevo.Triple;

/// <summary>A bowl that gives a token for each hit.</summary>
public class EleDogFood : EleCrate;
