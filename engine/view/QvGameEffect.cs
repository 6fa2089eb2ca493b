using System.Numerics;
using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>The effects of blasts. Rules wait for some of them, and those last as long without pictures.</summary>
public static class QvGameEffect
{
    const float FuseOfBomb = 0.5f, FuseOfCombinedBomb = 0.85f;

    static EventSystem Events => EventSystem.Instance;

    /// <summary>Wakes an effect at a cell; null when there is no picture of it. It goes back to sleep by itself.</summary>
    public static SceneObject? Show(string key, float x, float y, float turn = 0)
    {
        if (EngineAssetManager.Instance.GetSceneObject(key, getFromPool: true) is not { } effect)
            return null;
        effect.Position = new Vector3(x, y, 0);
        effect.LocalRotation = turn;
        effect.Active = true;
        return effect;
    }

    /// <summary>Shows the beam of a line blaster; null when there is no picture of it.</summary>
    public static LineEffectControl? AddSilverBeams(int column, int row, bool isHorizontal, string color, bool SoundOn = true)
    {
        var beam = Show("SilverEffectPrefabs", column, row, isHorizontal ? 0 : 90);
        if (beam is not null)
            Events.PushSynchronizationEvent(EventNames.EVENT_GAMEGOMANAGER_ADDGO, beam);
        if (SoundOn)
            Events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY_REPEAT, "SilverExplodeSound");
        Events.PushSynchronizationEvent(EventNames.EVENT_ADDCELL_HIGHLIGHT, column, row, isHorizontal);
        return beam?.Get<LineEffectControl>();
    }

    /// <summary>Shows a matched bomb until it goes off.</summary>
    public static IEnumerator<Wait> AddBombExplosion(int column, int row, string color) =>
        Explode("BombExplosion", column, row, FuseOfBomb, isSmall: true);

    /// <summary>Shows two bombs that became one until they go off.</summary>
    public static IEnumerator<Wait> AddCombineBombExplosion(int column, int row, string color) =>
        Explode("BombExplosion_Combine", column, row, FuseOfCombinedBomb, isSmall: false);

    /// <summary>Shows a bomb that goes off at once.</summary>
    public static void AddBombExplosion_baozha(int column, int row)
    {
        Show("BombExplosion_baozha", column, row);
        ShowBlast(column, row, isSmall: true);
    }

    /// <summary>Shows on the edge of a cell that its piece moves.</summary>
    public static void AddSwipe(Qv_Jewel jewel, int col, int row)
    {
    }

    /// <summary>A missile that leaves its piece; null when there is no picture of it. Whoever flies it ends it.</summary>
    public static SceneObject? AddMissile(string color, Vector3 place) => Launch("missileEffectPrefab", color, powerUpType.MISSILE, place);

    /// <summary>A flying bomb that leaves its piece, in the same way.</summary>
    public static SceneObject? AddFlyTNT(string color, Vector3 place) => Launch("flyTNTEffectPrefab", color, powerUpType.FLYTNT, place);

    static SceneObject? Launch(string key, string color, powerUpType kind, Vector3 place)
    {
        var flying = SceneObjectWrap.Instantiate(EngineAssetManager.Instance.GetTemplate(key), place);
        if (flying?.GetBelow<SpriteView>() is { } view && TripleAssetManager.Instance.GetJewelSprite(GameEnumFunc.colorStrToEnum(color), kind) is { } picture)
            view.Sprite = picture;
        return flying;
    }

    static IEnumerator<Wait> Explode(string key, int column, int row, float fuse, bool isSmall)
    {
        Show(key, column, row);
        Events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY, "goldlFuseExplosionSound");
        yield return Wait.Seconds(fuse);
        ShowBlast(column, row, isSmall);
    }

    static void ShowBlast(int column, int row, bool isSmall)
    {
        Events.PushSynchronizationEvent(EventNames.EVENT_BOOM_CELL_HIGHLIGHTEFF, column, row, isSmall);
        Events.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY_REPEAT, "goldExplosionSound");
        Events.PushSynchronizationEvent(EventNames.EVENT_SHAKE_BY_TWEENEFFECT);
    }
}
