using VoZurovaRevevo;
using ZintaroEngine;

/// <summary>Knows the track of every festival; the switch table names them.</summary>
public sealed class FestivalConfMan(SwitchConfMan switches) : PassConfMan<FestivalFlatBuf, FestivalInfo, FestivalNodeInfo>
{
    public FestivalInfo? GetFestivalInfo(int id) => Find(id);

    protected override string NameOf(int id) => switches.GetInfo((GameEnum.switchType)id)?.Name ?? "";
}
