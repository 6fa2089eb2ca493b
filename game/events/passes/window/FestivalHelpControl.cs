/// <summary>The help of a festival. <see cref="FestivalPopupControl"/> has its templates.</summary>
public sealed class FestivalHelpControl : PassHelpControl;
