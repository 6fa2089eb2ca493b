namespace ZintaroTools;

/// <summary>Hears that a dialog closes.</summary>
public delegate void OnDestroyDelegate();
