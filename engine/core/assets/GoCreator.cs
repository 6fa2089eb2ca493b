namespace VoZurovaRevevo.Core;

/// <summary>Makes objects that show a picture, and objects of elements.</summary>
public static class GoCreator
{
    const float IconScale = 0.8f;

    public static SceneObject CreateSpriteGo(Sprite? s, string sortingLayerName, int sortingOrder) =>
        new SceneObject("sprite").Showing(s, sortingLayerName, sortingOrder).Object;

    /// <summary>Shows an element as the editor does. The order -1 puts it by its layer, but sewage below everything.</summary>
    public static SceneObject CreateSpriteGo(N_ItemConfig config, int sortingOrder)
    {
        if (sortingOrder == -1 && config.itemType != GameEnum.itemType.SEWAGE)
            sortingOrder = (int)config.dataType + 2;
        var icon = AssetSyncLoader.LoadSprite(config.iconForEditor, GameDefine.EDITOR_DEFAULT_ICON);
        var made = CreateSpriteGo(icon, Layers.Cage, sortingOrder);
        made.LocalScale = new Vector2(IconScale);
        return made;
    }

    public static SceneObject? CreateTemplateGo(N_ItemConfig config) => CreateTemplateGo(config.templateName);

    public static SceneObject? CreateTemplateGo(string s) => s.Length == 0 ? null : AssetManager.LoadAndInstantiateGo(s);
}
