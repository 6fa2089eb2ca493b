/// <summary>An award that is shown, and its icon.</summary>
public sealed record InfoAndGo(GameItemConf conf, ItemIconControl iconCtrl);
