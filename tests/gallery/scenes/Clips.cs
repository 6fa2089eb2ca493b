using System.Runtime.CompilerServices;

namespace Zintaro.Gallery;

/// <summary>Clips from a text file, and a mole that goes from state to state.</summary>
static class Clips
{
    static readonly StateTable Mole = new()
    {
        { "Wait", "Up" },
        { "Up", "Hit", "hit" },
        { "Up", "Wait", "end" },
        { "Hit", "Wait", "end" },
    };

    [GalleryScene("clips")]
    static void Build(World world)
    {
        world.Clips.Read(File.ReadAllText(TextBeside()), "Clips.txt");
        world.Drawing.Background = Color.Hex("#232058");
        world.Drawing.Camera.Size = 5;
        Thing("crate_4", -1.3f, 2.8f).Add<ClipPlayer>().Play("CrateHit");
        Thing("jewel_red", 1.3f, 2.8f).Add<ClipPlayer>().Play("JewelIdle");
        Thing("star", -1.3f, -0.4f).Add<ClipPlayer>().Play("StarBurst");

        var chest = Thing("chest_closed", 1.3f, -0.4f);
        Thing("coin", 0, 0, chest).Get<SpriteView>()!.Order = 1;
        chest.Add<ClipPlayer>().Play("ChestOpen");

        var mole = Thing("mole_hidden", 0, -3.2f).Playing(Mole, "mole");
        mole.Every(1, 2.5f, () => mole.SetTrigger("hit"));
    }

    static string TextBeside([CallerFilePath] string scene = "") => Path.ChangeExtension(scene, "txt");

    static SceneObject Thing(string picture, float x, float y, SceneObject? parent = null)
    {
        var thing = new SceneObject(picture, parent) { LocalPosition = new Vector3(x, y, 0) };
        thing.Add<SpriteView>().Sprite = World.Current.Get<Pictures>().Find(picture);
        return thing;
    }
}
