namespace ZintaroTools.Campaign;

/// <summary>Where a finished board has what is "down" in its outline and motif.</summary>
public enum Turning { None, Up, Left, Right }
