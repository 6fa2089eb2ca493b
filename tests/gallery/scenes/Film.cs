using System.Globalization;

namespace Zintaro.Gallery;

/// <summary>Effects and clips of pieces as strips of film: one row each, with 1/30 s from picture to picture.</summary>
/// <remarks><c>gallery film --key Blast,JewelBreak --after 1</c>. Copies that began one after the other show all moments at once.</remarks>
static class Film
{
    const float Apart = 1 / 30f;

    [GalleryScene("film")]
    static void Build(World world)
    {
        var keys = (Options.Find("--key") ?? "ShatterEffectRed").Split(',');
        var frames = int.Parse(Options.Find("--frames") ?? "12", CultureInfo.InvariantCulture);
        var wide = float.Parse(Options.Find("--wide") ?? "1.6", CultureInfo.InvariantCulture);
        var high = float.Parse(Options.Find("--high") ?? wide.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);
        var every = float.Parse(Options.Find("--every") ?? "1", CultureInfo.InvariantCulture) * Apart;
        var color = Options.Find("--color") ?? "red";
        var camera = world.Drawing.Camera;
        camera.Size = Math.Max(keys.Length * high, frames * wide * world.Drawing.Screen.Y / world.Drawing.Screen.X) / 2;
        camera.Position = new Vector3((frames - 1) * wide / 2, -(keys.Length - 1) * high / 2, 0);
        world.Drawing.Background = Color.Hex("#2B2869");

        var host = new SceneObject("host").Add<Host>();
        for (var row = 0; row < keys.Length; row++)
            for (var i = 0; i < frames; i++)
            {
                var (key, place) = (keys[row], new Vector3(i * wide, -row * high, 0));
                var tile = GoCreator.CreateSpriteGo(PictureNames.Find((row + i) % 2 == 0 ? "cell_dark" : "cell_light"), Layers.GameBoard, 0);
                tile.Position = place;
                host.After((frames - 1 - i) * every, () => Start(key, place, color));
            }
    }

    static void Start(string key, Vector3 place, string color)
    {
        if (Templates.Keys.Contains(key))
        {
            QvGameEffect.Show(key, place.X, place.Y, color: color);
            return;
        }

        var piece = SceneObject.From(World.Current.Templates.Find(color + "Jewel"), at: place)!.Get<Qv_Jewel>()!;
        piece.SetColor(color);
        piece.UpdatePic();
        piece.PlayAni(key);
        if (key == "JewelBreak")
            piece.AddShatterEffect();
    }

    sealed class Host : Component;
}
