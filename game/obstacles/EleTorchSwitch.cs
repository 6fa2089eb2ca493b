namespace VoZurovaRevevo.Triple;

/// <summary>Puts its torches out.</summary>
public class EleTorchSwitch : EleCrate;
