using System.Text.Json;
using System.Text.Json.Nodes;

namespace VoZurovaRevevo.Triple;

/// <summary>One thing that a level asks for.</summary>
public sealed class N_TargetConfig(int id, int v)
{
    public N_TargetConfig(JsonElement jsonDict) : this(jsonDict.Int("TT"), jsonDict.Int("TV"))
    {
    }

    /// <summary>The kind of target plus <see cref="GameDefine.TARGET_ID_OFFSET"/>.</summary>
    public int targetId { get; set; } = id;

    /// <summary>How many must be collected or cleared.</summary>
    public int targetValue { get; set; } = v;

    /// <summary>The kind, known once the level is in play.</summary>
    public GameEnum.TargetType targetType { get; set; }

    public JsonObject GetJsonDict() => new() { ["TT"] = targetId, ["TV"] = targetValue };
}
