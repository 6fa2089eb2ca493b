using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>The picture of a piece that sinks into a teleporter, while the piece itself comes out of the other end.</summary>
public sealed class Qv_DropMove : Component
{
    const string Key = "teleporterFakeJewel";

    /// <summary>Below the piece that follows.</summary>
    const int Order = 8;

    const float Time = 0.16f, SmallestScale = 0.25f;

    SpriteView _picture = null!;

    /// <summary>Lets a piece sink from its cell towards the ring on its way.</summary>
    public static void Create(Qv_Jewel jewel, Qv_Teleporter entrance)
    {
        if (EngineAssetManager.Instance.GetSceneObject(Key, getFromPool: true)?.Get<Qv_DropMove>() is not { } copy)
            return;
        copy._picture.Sprite = jewel.JewelPic?.Sprite;
        var fake = copy.Object;
        fake.Active = true;
        fake.Position = new Vector3(entrance.Column, entrance.Row, 0);
        fake.LocalScale = Vector2.One;
        fake.MoveTo(entrance.Ring, Time).Ease(Ease.InQuad);
        fake.ScaleTo(SmallestScale, Time).Ease(Ease.InQuad).Then(() => fake.Active = false);
    }

    [Template(Key)]
    static void Furnish(SceneObject made) => made.Add<Qv_DropMove>(copy =>
        copy._picture = made.Add<SpriteView>(view => (view.Layer, view.Order) = (Layers.Cage, Order)));
}
