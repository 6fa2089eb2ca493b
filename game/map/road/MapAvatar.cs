using System.Numerics;

/// <summary>The looks of the avatar, and of the ring that it stands over. Both are hidden until a level takes them.</summary>
static class MapAvatar
{
    public static SceneObject On(SceneObject parent)
    {
        const float size = 132, faceAbovePlace = 64;
        var person = new SceneObject(nameof(MapScene.Person), parent) { Active = false };
        var pin = new SceneObject("pin", person) { LocalPosition = new Vector3(0, faceAbovePlace, 0) };
        pin.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = ("avatar/Hover", true));
        HeadControl.On(pin, size).Set(HeadControl.FirstIcon, HeadControl.FirstFrame, inMap: true);
        foreach (var picture in pin.GetAllBelow<Image>(alsoSleeping: true))
            picture.KeepsClicks = false;
        return person;
    }

    public static SceneObject Ring(SceneObject parent)
    {
        var ring = new SceneObject(nameof(MapScene.location), parent) { Active = false };
        var picture = Layout.PictureOn(ring, "location_ring", Anchor.Center, size: 236, new Vector2(0, -8));
        picture.Object.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = ("location/Pulse", true));
        return ring;
    }

    [Clips]
    static string Clips() => """
        avatar/Hover loops
          offset: 0 0 0, 0.9 0 10, 1.8 0 0

        location/Pulse loops
          scale: 0 0.97, 0.9 1.07, 1.8 0.97
        """;
}
