namespace VoZurovaRevevo.Core;

/// <summary>An event on its way. It keeps its name's entry, so it reaches whoever listens when it arrives.</summary>
public readonly record struct EVENT(EVENT_DEFINE eventDefine, object? Params);
