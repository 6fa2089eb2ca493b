using System.Numerics;
using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>A window made of pictures, texts and buttons, to be compared with the one of the style sheet.</summary>
static class Window
{
    static readonly Color Ink = Color.Hex("#4A2A86");
    static readonly Color Cream = Color.Hex("#FFE9A8");

    [GalleryScene("window")]
    static void Build(World world)
    {
        var art = world.Get<Pictures>();
        var canvas = Canvas.Create("Canvas").Object;
        Picture(canvas, art.Find("background_play")).Frame.Fill();
        Picture(canvas, null).Frame.Fill();
        canvas.Children[1].Get<Image>()!.Color = Color.Hex("#0A0A2E").WithAlpha(0.55f);

        var panel = Picture(canvas, art.Find("panel"));
        panel.Frame.Hold(Anchor.Center, new Vector2(968, 1200), new Vector2(0, -20));
        var ribbon = Picture(panel.Object, art.Find("ribbon_title"));
        ribbon.Frame.Hold(Anchor.Top, new Vector2(800, ribbon.Frame.Size.Y), new Vector2(0, 90));
        Text(ribbon.Object, "Level 27", 84, Lettering.Rimmed(Color.Hex("#5E0430")) with { Bottom = Cream }).Frame.Hold(Anchor.Top, new Vector2(520, 110), new Vector2(0, -24));
        var close = Picture(panel.Object, art.Find("button_close"));
        close.Frame.Hold(Anchor.TopRight, new Vector2(124, 124), new Vector2(22, 22));
        close.Object.Add<Button>().Clicked += () => world.Scenes.Open("window");

        ReadOnlySpan<float> sizes = [172, 214, 172];
        for (var i = 0; i < 3; i++)
        {
            var star = Picture(panel.Object, art.Find(i < 2 ? "star" : "star_empty"));
            star.Frame.Hold(Anchor.Top, new Vector2(sizes[i]), new Vector2((i - 1) * 188, i == 1 ? -90 : -126));
            star.Object.LocalRotation = (1 - i) * 10;
        }

        var band = Samples.Band();
        var goals = Band(panel.Object, band, "Goals", -320, 216);
        var row = new SceneObject("row", goals).Add<Row>();
        row.Gap = 54;
        row.Get<Frame>()!.Hold(Anchor.Center, Vector2.Zero, new Vector2(0, -26));
        foreach (var (name, count) in new[] { ("jewel_pink", 18), ("jewel_blue", 24), ("crate_1", 12) })
        {
            var goal = new SceneObject("goal", row.Object).Add<Row>();
            (goal.Gap, goal.Align) = (0, Anchor.Bottom);
            Picture(goal.Object, art.Find(name)).Frame.Size = new Vector2(122);
            Text(goal.Object, $"{count}", 56, Lettering.Plain(Ink)).Hugs = true;
        }

        var boosters = Band(panel.Object, band, "Boosters", -556, 330);
        var slots = new SceneObject("row", boosters).Add<Row>();
        slots.Gap = 56;
        slots.Get<Frame>()!.Hold(Anchor.Center, Vector2.Zero, new Vector2(0, -30));
        foreach (var (name, count) in new[] { ("booster_line_start", 0), ("booster_windmill_start", 1), ("booster_double_missile_start", 2) })
        {
            var slot = Picture(slots.Object, art.Find(count == 0 ? "slot_taken" : "slot"));
            slot.Frame.Size = new Vector2(206);
            slot.Object.Add<Button>();
            Picture(slot.Object, art.Find(name)).Frame.Hold(Anchor.Center, new Vector2(156));
            var badge = Picture(slot.Object, art.Find(count == 0 ? "tick" : "badge"));
            badge.Frame.Hold(Anchor.BottomRight, new Vector2(84), new Vector2(22, -16));
            if (count > 0)
                Text(badge.Object, $"{count}", 40, Lettering.Rimmed(Color.Hex("#680222"))).Frame.Fill();
        }

        var play = Picture(panel.Object, art.Find("button_green"));
        play.Frame.Hold(Anchor.Bottom, new Vector2(520, play.Frame.Size.Y), new Vector2(0, 60));
        play.Object.Add<Button>();
        Text(play.Object, "Play", 84, Lettering.Rimmed(Color.Hex("#0C5030")) with { Bottom = Color.Hex("#F4FFD8") }).Frame.Fill(40, 20, 40, 0);
    }

    public static Image Picture(SceneObject parent, Sprite? sprite) => new SceneObject(sprite?.Name ?? "plain", parent).Add<Image>(image => image.Sprite = sprite);

    public static Label Text(SceneObject parent, string text, float size, Lettering lettering) =>
        new SceneObject("text", parent).Add<Label>(label => (label.Text, label.Size, label.Lettering) = (text, size, lettering));

    static SceneObject Band(SceneObject panel, Sprite sprite, string heading, float top, float height)
    {
        var band = Picture(panel, sprite);
        band.Frame.Hold(Anchor.Top, new Vector2(836, height), new Vector2(0, top));
        Text(band.Object, heading, 44, Lettering.Plain(Ink)).Frame.Hold(Anchor.Top, new Vector2(700, 60), new Vector2(0, -12));
        return band.Object;
    }
}
