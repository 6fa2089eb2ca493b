using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Core;

/// <summary>Finds the pictures and effects of jewels by their colour and special kind.</summary>
public sealed class TripleAssetManager : Singleton<TripleAssetManager>
{
    readonly SpriteAtlas _jewels = new("jewelAtlas", PictureNames.Find);
    readonly SpriteAtlas _missiles = new("jewelPowerUpAtlas1", PictureNames.Find);
    readonly SpriteAtlas _specials = new("jewelPowerUpAtlas2", PictureNames.Find);
    readonly ObjectCache<Sprite> _spriteCache = new();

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
        if (GetJewelAtlas(powerUp) is not { } atlas)
            return null;

        var sprite = name.Length > 0 ? $"{name}_{color}" : GetJewelSpriteNameInAtlas(color, powerUp);
        if (name.Length == 0 && powerUp == powerUpType.LINE && HorizontalSilver)
            sprite += "2";
        var key = $"{atlas.name}-{sprite}";
        if (_spriteCache.Get(key) is { } known)
            return known;

        var found = atlas.GetSprite(sprite);
        if (found is null)
            DebugWrap.LogError($"Can't find sprite {sprite}.{color} - {powerUp}");
        _spriteCache.Set(key, found);
        return found;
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
