namespace ZintaroTools;

/// <summary>Every kind of target, with its icon and its name from the catalogue.</summary>
public sealed class AllTarget : Component
{
    public sealed record ToolTargetInfo(TargetType targetType, Sprite? pic, string description);

    public static AllTarget? Instance => World.Current.Find<AllTarget>().Alive();

    /// <summary>Made when it is first asked for: the catalogue gets its icons after this component wakes.</summary>
    public ToolTargetInfo[] targetInfos
    {
        get => field ??=
        [
            .. from type in Enum.GetValues<TargetType>().Skip(1)
               let target = N_ItemConfigs.Instance.GetItemConfig(GameDefine.TARGET_ID_OFFSET + (int)type)
               select new ToolTargetInfo(type, EditorIcons.Of(target), target?.name ?? $"{type}"),
        ];
        set;
    }

    public ToolTargetInfo? GetByType(TargetType t) => Array.Find(targetInfos, info => info.targetType == t);

    protected override void OnWake() => World.Set(this);
}
