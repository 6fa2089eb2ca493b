/// <summary>What the server says of an event that it opens.</summary>
/// <param name="openIndex">Counts the event's rounds.</param>
public sealed record ServerActivityData(bool isOpen, int openIndex);
