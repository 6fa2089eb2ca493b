namespace Zintaro.Platform;

/// <summary>A note to be played: times in seconds, the pitch as a keyboard number, the force 1 when full.</summary>
readonly record struct Note(double Time, double Held, Ramp Pitch, double Pan, double Force, uint Seed);
