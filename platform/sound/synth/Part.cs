namespace Zintaro.Platform;

/// <summary>A part of a loop: the beat that it begins on and the root of each of its bars.</summary>
sealed record Part(string Name, double Start, double[] Roots);
