namespace ZintaroTools;

/// <summary>An element of a <see cref="Tool_Cell"/>.</summary>
public sealed record Tool_Item(N_ItemConfig config);
