using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>What an effect shows and how long it lives: a line in a table of effects.</summary>
public sealed record EffectLook
{
    /// <summary>Plays when the effect begins, and moves the pictures by their names.</summary>
    public string Clip { get; init; } = "";

    /// <summary>How long the effect lives when its clip does not say it.</summary>
    public float Life { get; init; }

    /// <summary>From the back to the front.</summary>
    public IReadOnlyList<EffectPicture> Pictures { get; init; } = [];

    /// <summary>In front of the pictures.</summary>
    public IReadOnlyList<EffectSparks> Sparks { get; init; } = [];

    public string Layer { get; init; } = Layers.Effect;

    public int Order { get; init; }

    /// <summary>Gives an object this look. It sleeps until somebody has put it in its place and wakes it, and again when it has ended.</summary>
    public void Furnish(SceneObject made)
    {
        made.Active = false;
        var order = Order;
        foreach (var picture in Pictures)
        {
            var part = new SceneObject(picture.Name, made) { LocalScale = new Vector2(picture.Size) };
            part.Add<SpriteView>(view =>
            {
                (view.Sprite, view.Color, view.Blend) = (PictureNames.Find(picture.Name), picture.Color, picture.Blend);
                (view.Layer, view.Order) = (Layer, order++);
            });
        }

        foreach (var sparks in Sparks)
            made.Add<ParticleView>(view =>
            {
                view.Style = sparks.Style with { Sprites = [.. sparks.Pictures.Select(PictureNames.Find).OfType<Sprite>()] };
                (view.Layer, view.Order) = (Layer, order++);
            });

        made.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (Clip, Clip.Length > 0));
        made.Add<EffectManager>(end => (end.TimeTotal, end.AutoDestroy) = (Life, false));
    }
}
