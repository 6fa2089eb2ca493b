namespace VoZurovaRevevo.Triple;

/// <summary>The game's name for the light behind a piece that a hint shows.</summary>
public sealed class JewelMagicTipsControl : Qv_JewelMagicTipsControl;
