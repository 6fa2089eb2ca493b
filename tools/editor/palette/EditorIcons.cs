namespace ZintaroTools;

/// <summary>The icons of the elements.</summary>
public static class EditorIcons
{
    /// <summary>The default icon when it has none of its own; null for no element.</summary>
    public static Sprite? Of(N_ItemConfig? element) =>
        element is null ? null : AssetSyncLoader.LoadSprite(element.iconForEditor, GameDefine.EDITOR_DEFAULT_ICON);

    /// <inheritdoc cref="Of(N_ItemConfig)"/>
    public static Sprite? Of(int id) => Of(N_ItemConfigs.Instance.GetItemConfig(id));
}
