namespace Zintaro.Lives;

/// <summary>Ends a life: the game has broken one of its promises.</summary>
public sealed class LifeFault(string sentence) : Exception(sentence);
