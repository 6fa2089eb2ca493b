using Google.FlatBuffers;
using ZintaroEngine;

/// <summary>Knows the track of every season.</summary>
public sealed class SeasonsConfMan : PassConfMan<SeasonFlatBuf, SeasonInfo, SeasonNodeInfo>
{
    SwitchFlatBuf? _switchConf;

    /// <summary>Fills the manager; the season's row of the switch table names the seasons.</summary>
    public void Load(ByteBuffer? file, SwitchFlatBuf? switchConf)
    {
        _switchConf = switchConf;
        Load(file);
    }

    public SeasonInfo? GetSeasonInfo(int id) => Find(id);

    public int GetSeasonCount() => Count;

    protected override string NameOf(int id) => _switchConf?.Name?.Replace("{0}", id.ToString()) ?? "";
}
