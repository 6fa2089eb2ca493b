/// <summary>Keeps the place of a booster's icon, and makes the icon when it starts.</summary>
public sealed class PropsIconSpawn : Component
{
    /// <summary>The templates of the icon before a level, in the level's bar, and in the list of the settings.</summary>
    public const string
        PROPS_ICON_PREFAB_PATH = "UI/LevelMap/LevelStart/PropsIcon",
        PROPS_ICON_PREFAB_PATH1 = "UI/LevelMap/LevelStart/PropsIcon1",
        PROPS_ICON_PREFAB_PATH2 = "UI/LevelMap/LevelStart/PropsIcon2";

    public propsType type { get; set; }

    /// <summary>Whether it stands in the level's bar.</summary>
    public bool isuseforlevel { get; set; }

    /// <summary>Whether it stands in the list of the settings, which leaves out what the player has none of.</summary>
    public bool isuseforsystem { get; set; }

    string TemplatePath => isuseforlevel ? PROPS_ICON_PREFAB_PATH1 : isuseforsystem ? PROPS_ICON_PREFAB_PATH2 : PROPS_ICON_PREFAB_PATH;

    /// <summary>Adds a placeholder as large as its icon, so that a row or grid makes room for it.</summary>
    public static PropsIconSpawn On(SceneObject parent, propsType type, bool isuseforlevel = false, bool isuseforsystem = false)
    {
        var spawn = new PropsIconSpawn { type = type, isuseforlevel = isuseforlevel, isuseforsystem = isuseforsystem };
        var place = new SceneObject($"{type}", parent);
        place.Add<Frame>().Size = new Vector2(PropsIcon.SizeOf(spawn.TemplatePath));
        place.Add(spawn);
        return spawn;
    }

    protected override void OnStart()
    {
        if (TripleGameData.Instance.GetProp(type) is not { } props)
            return;
        if (isuseforsystem && props.count < 1)
        {
            Object.Active = false;
            return;
        }

        if (SceneObject.From(AssetLoader.LoadTemplate(TemplatePath), Object)?.Get<PropsIcon>() is not { } icon)
            return;
        if (isuseforsystem)
            icon.SetProps2(props);
        else
            icon.SetProps(props);
        EventSystem.Instance.PushEvent(EventNames.ADD_PROPS_ICON, icon);
    }
}
