using System.Numerics;

/// <content>The pictures of the hand, and their motions. All measures are in cells.</content>
public sealed partial class HintHand
{
    public const string Key = nameof(HintHand), EdgeKey = "MatchHintTips";

    const string HandPicture = "guide_hand", ArrowPicture = "guide_arrow", TapClip = "lesson/tap", SwipeClip = "lesson/swipe";

    /// <summary>How far the fingertip stays from the middle of a piece, and how long and wide the hand is.</summary>
    const float FingerGap = 0.16f, HandSize = 1.5f;

    /// <summary>Makes the finger come from the side of the way that it goes, so that the hand hides neither piece.</summary>
    const float FingerTurn = -54;

    SceneObject _swipe = null!, _finger = null!;

    /// <summary>The hand that swipes.</summary>
    public SceneObject HandSprite { get; private set; } = null!;

    /// <summary>The arrow that taps.</summary>
    public SceneObject ArrowSprite { get; private set; } = null!;

    /// <summary>The hand that may tap in the arrow's place.</summary>
    public Sprite? ArrowHandSprite { get; private set; }

    /// <summary>The part of the world that the hand passes over in its whole motion.</summary>
    public Rect Reach
    {
        get
        {
            var (tip, size) = (new Vector2(Position.X, Position.Y), new Vector2(HandSize));
            var toWrist = Vector2.TransformNormal(-Vector2.UnitY, (HandSprite.Active ? _finger : Object).ToWorld);
            var start = Rect.Around(tip + Vector2.Normalize(toWrist) * HandSize / 2, size);
            var way = HandSprite.Active ? Vector2.TransformNormal(Vector2.UnitX, Object.ToWorld) : default;
            return start.With(Rect.Around(start.Center + way, size));
        }
    }

    /// <summary>An arrow that taps upward, again and again, at the place of its parent.</summary>
    internal static SceneObject TappingArrow(SceneObject parent)
    {
        var arrow = Picture("arrow", parent, ArrowPicture);
        arrow.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (TapClip, true));
        return arrow;
    }

    static SceneObject Picture(string name, SceneObject parent, string picture) => new SceneObject(name, parent).Add<SpriteView>(view =>
        (view.Sprite, view.Layer, view.Order) = (PictureNames.Find(picture), Layers.UILayer, HintManager.HandOrder)).Object;

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        made.Active = false;
        var hand = made.Add<HintHand>();
        hand._swipe = new SceneObject("swipe", made) { Active = false };
        var way = Picture("way", hand._swipe, ArrowPicture);
        (way.LocalPosition, way.LocalRotation, way.LocalScale) = (new Vector3(0.5f, 0, 0), -90, new Vector2(0.6f));

        hand.HandSprite = new SceneObject("hand", new SceneObject("glide", hand._swipe));
        hand._finger = Picture("finger", hand.HandSprite, HandPicture);
        (hand._finger.LocalPosition, hand._finger.LocalRotation) = (new Vector3(-FingerGap, -FingerGap, 0), FingerTurn);
        hand._swipe.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (SwipeClip, true));

        hand.ArrowSprite = TappingArrow(made);
        hand.ArrowHandSprite = PictureNames.Find(HandPicture);
        hand.ShowArrow(false, true);
    }

    [Template(EdgeKey)]
    static void FurnishEdge(SceneObject made)
    {
        made.Add<SpriteView>(view =>
            (view.Sprite, view.Layer, view.Order) = (PictureNames.Find("hint_edge"), Layers.Effect, Header.BelowTheHeader));
        made.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (EdgeKey, true));
    }

    [Clips]
    static string Clips() => $"""
        {SwipeClip} loops
          place glide:             0 0 0, 0.5 0 0, 1.05 1 0, 1.6 1 0
          scale glide/hand/finger: 0 1.12, 0.25 1.12, 0.42 0.96, 1.1 0.96, 1.3 1.12, 1.6 1.12
          alpha glide/hand/finger: steady 0 0, 0.15 1, 1.3 1, 1.5 0, 1.6 0

        {TapClip} loops
          place: 0 0 -0.24, 0.35 0 0, 0.5 0 0, 0.9 0 -0.24
          scale: 0 1, 0.3 1, 0.42 1.04 0.92, 0.56 1, 0.9 1

        {EdgeKey}
          alpha: 0 0, 0.25 1, 0.8 0.6, 1.35 1, 2.1 0.8, 2.5 0
        """;
}
