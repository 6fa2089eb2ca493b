namespace Zintaro.UI;

/// <summary>Warm rays that grow and turn behind a win or a reward. They need a dark ground.</summary>
public static class Rays
{
    public static SceneObject On(SceneObject parent, Vector2 middle, float size = 2200)
    {
        var rays = new SceneObject("rays", parent) { LocalPosition = new Vector3(middle, 0) };
        rays.Playing("rays/Grow");
        foreach (var name in (string[])["rays_wide", "rays_narrow"])
        {
            var layer = Layout.PictureOn(rays, name, Anchor.Center, size);
            layer.KeepsClicks = false;
            layer.EndsAtFrame = true;
            layer.Object.Playing(name);
        }

        return rays;
    }

    [Clips]
    static string Clips() => """
        rays/Grow
          scale: 0 0, 0.25 0.9, 0.4 1

        rays_wide loops
          turn: steady 0 0, 30 -360

        rays_narrow loops
          turn: steady 0 0, 60 360
        """;
}
