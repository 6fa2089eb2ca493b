namespace ZintaroEngine;

/// <summary>One node of a festival's track of rewards.</summary>
public sealed class FestivalFlatBuf : PassFlatBuf;
