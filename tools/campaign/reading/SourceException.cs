namespace ZintaroTools.Campaign;

/// <summary>A fault in the plan or the library, as <c>file(line): error: sentence</c>.</summary>
public sealed class SourceException(string message) : Exception(message);
