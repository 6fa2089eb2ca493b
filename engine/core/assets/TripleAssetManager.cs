namespace VoZurovaRevevo.Core;

/// <summary>Finds the pictures and effects of jewels by their colour and special kind.</summary>
public sealed class TripleAssetManager : Singleton<TripleAssetManager>
{
    readonly SpriteAtlas _jewels = new("jewelAtlas", PictureNames.Find);
    readonly SpriteAtlas _missiles = new("jewelPowerUpAtlas1", PictureNames.Find);
    readonly SpriteAtlas _specials = new("jewelPowerUpAtlas2", PictureNames.Find);

    // Jewels ask all the time: a key of text would be made anew for each question.
    readonly Dictionary<(jewelColor, powerUpType, string, bool), Sprite> _spriteCache = [];

    static EngineAssetManager Assets => EngineAssetManager.Instance;

    /// <summary>The pictures of a special kind; null for kinds that are no jewels.</summary>
    public SpriteAtlas? GetJewelAtlas(powerUpType powerUp) => powerUp switch
    {
        powerUpType.NONE or powerUpType.BOMB => Assets.GetSpriteAtlas(_jewels.name) ?? _jewels,
        powerUpType.MISSILE => Assets.GetSpriteAtlas(_missiles.name) ?? _missiles,
        powerUpType.LINE or powerUpType.DYE or powerUpType.POW or powerUpType.DARTS or powerUpType.CHANGE_COLOR or powerUpType.FLYTNT
            => Assets.GetSpriteAtlas(_specials.name) ?? _specials,
        _ => null,
    };

    public string GetJewelPowerUpStr(powerUpType powerUp) => powerUp switch
    {
        powerUpType.NONE => "jewels",
        powerUpType.LINE => "line",
        powerUpType.BOMB => "boom",
        powerUpType.DYE => "dye",
        powerUpType.MISSILE => "rocket",
        powerUpType.POW => "pow",
        powerUpType.DARTS => "darts",
        powerUpType.FLYTNT => "flytnt",
        _ => "",
    };

    public string GetJewelSpriteNameInAtlas(jewelColor color, powerUpType powerUp) => $"{GetJewelPowerUpStr(powerUp)}_{color}";

    /// <summary>The picture of a jewel, or its variant of that name.</summary>
    public Sprite? GetJewelSprite(jewelColor color, powerUpType powerUp, string name = "", bool HorizontalSilver = false)
    {
        var key = (color, powerUp, name, HorizontalSilver);
        if (_spriteCache.TryGetValue(key, out var known))
            return known;
        if (GetJewelAtlas(powerUp) is not { } atlas)
            return null;

        var sprite = name.Length > 0 ? $"{name}_{color}" : GetJewelSpriteNameInAtlas(color, powerUp);
        if (name.Length == 0 && powerUp == powerUpType.LINE && HorizontalSilver)
            sprite += "2";
        if (atlas.GetSprite(sprite) is { } found)
            return _spriteCache[key] = found;

        DebugWrap.LogError($"Can't find sprite {sprite}.{color} - {powerUp}");
        return null;
    }

    /// <summary>The shards of a jewel of that colour; blue ones for any other name.</summary>
    public SceneObject? GetPooledJewelShatter(string color) => Assets.GetSceneObject(GameEnumFunc.colorStrToEnum(color) switch
    {
        jewelColor.red => "ShatterEffectRed",
        jewelColor.green => "ShatterEffectGreen",
        jewelColor.pink => "ShatterEffectPink",
        jewelColor.yellow => "ShatterEffectYellow",
        jewelColor.orange => "ShatterEffectOrange",
        _ => "ShatterEffectBlue",
    }, getFromPool: true);

    public Sprite? GetDyeEffectTexture(jewelColor color) => Assets.GetTexture2D($"DyeEffect{color}");

    public Material? GetMissileEffectMat(jewelColor color, bool isDouble) =>
        Assets.GetMaterial(isDouble ? $"DualMissileEffectMat{color}" : $"MissileEffectMat{color}");

    public Material? GetFlyTNTEffectMat(jewelColor color) => Assets.GetMaterial($"FlyTNTEffectMat{color}");

    public Sprite? GetDyeShootingSprite(jewelColor color) => Assets.GetSprite($"DyeShootingTexture{color}");

    public Material? GetDyeEffectMat(jewelColor color) => Assets.GetMaterial($"DyeEffectMat{color}");

    public Sprite? GetDyeHitSprite(string color) => Assets.GetSprite($"DyeHitSprite{color}");
}
