using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <summary>The glove that carries a piece to its new cell. There is one, and it outlives the scenes.</summary>
public static class GloveEffect
{
    const float Size = 0.5f, GlideTime = 0.5f;

    /// <summary>Above all effects of the board.</summary>
    const int Order = 200;

    public static SceneObject GetGlove() => World.Current.Get<Glove>().Shown;

    /// <summary>Glides from one place to another and vanishes there.</summary>
    public static void Show(Vector3 startPos, Vector3 endPos)
    {
        var glove = GetGlove();
        glove.StopTweens();
        glove.Position = startPos;
        glove.Active = true;
        glove.MoveTo(endPos, GlideTime).Ease(Ease.InOutQuad).Then(() => glove.Active = false);
    }

    sealed class Glove
    {
        public SceneObject Shown { get; } = Make();

        static SceneObject Make()
        {
            var made = new SceneObject(nameof(GloveEffect)) { LocalScale = new Vector2(Size), Survives = true };
            made.Add<SpriteView>(view => (view.Sprite, view.Layer, view.Order) = (EngineAssetManager.Instance.GetSprite("gloveIcon"), Layers.Effect, Order));
            return made;
        }
    }
}
