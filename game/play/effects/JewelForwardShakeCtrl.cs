/// <summary>The game's name for the two sides of an effect in which pieces circle each other.</summary>
public sealed class JewelForwardShakeCtrl : Qv_JewelForwardShakeCtrl;
