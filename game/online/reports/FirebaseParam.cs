namespace GameEngine;

/// <summary>A named parameter of a cloud event: a long, a text or a double.</summary>
public sealed record FirebaseParam<T>(string paramName, T value) where T : notnull;
