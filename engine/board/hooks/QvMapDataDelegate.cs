namespace VoZurovaRevevo.Triple;

/// <summary>How the engine asks the game. Start-up fills the slots, once; cells are given as column and row.</summary>
/// <remarks>Each answers for the level that is in play when it is called, so no slot ever changes again.</remarks>
public sealed partial class QvMapDataDelegate : Singleton<QvMapDataDelegate>;
