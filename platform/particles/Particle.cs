namespace Zintaro.Platform;

/// <summary>How a particle began; where it is follows from its age.</summary>
readonly record struct Particle(double Born, float Life, Vector2 Start, Vector2 Speed, float Size, float Turn, float Spin, Sprite? Sprite, Color Color);
