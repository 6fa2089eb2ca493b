namespace ZintaroEngine;

/// <summary>One node of a season's track of rewards.</summary>
public sealed class SeasonFlatBuf : PassFlatBuf;
