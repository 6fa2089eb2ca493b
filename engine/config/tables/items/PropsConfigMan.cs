using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Knows the look of every item that the player can own.</summary>
public sealed class PropsConfigMan : ConfMan<PropsFlatBuf>
{
    readonly Dictionary<GameEnum.propsType, PropsConfig> _configDict = [];

    public PropsConfig GetConfig(GameEnum.propsType type)
    {
        if (!_configDict.TryGetValue(type, out var config))
            DebugWrap.LogError($"Can't find props with type {type}!");
        return config;
    }

    protected override void Clear() => _configDict.Clear();

    protected override void Add(PropsFlatBuf row, int index) => _configDict.Add((GameEnum.propsType)row.ID, new PropsConfig
    {
        type = (GameEnum.propsType)row.ID,
        icon1 = CommonFun.LoadStringFromFB(row.Icon1),
        icon2 = CommonFun.LoadStringFromFB(row.Icon2),
        icon3 = CommonFun.LoadStringFromFB(row.Icon3),
        outputStr = CommonFun.LoadStringFromFB(row.Output),
    });
}
