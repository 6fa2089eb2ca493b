/// <summary>A second panel of the same kind.</summary>
public sealed class Fuli_3Control : Fuli_2Control;
