namespace Zintaro.Gallery;

/// <summary>All ways in which a move can be spread over its time, and a shake.</summary>
static class Eases
{
    const float Width = 5;
    const float Seconds = 1.2f;

    [GalleryScene("eases")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#2B2869");
        var art = world.Get<Pictures>();
        var all = Enum.GetValues<Ease>();
        for (var i = 0; i < all.Length; i++)
        {
            var (ease, y) = (all[i], 7 - i * 14f / all.Length);
            var name = new SceneObject(ease.ToString()) { LocalPosition = new Vector3(-3, y, 0), LocalScale = new Vector2(0.01f) }.Add<Label>();
            name.Text = ease.ToString();
            name.Size = 36;

            var runner = new SceneObject("runner") { LocalPosition = new Vector3(-1.5f, y, 0), LocalScale = new Vector2(0.45f) };
            runner.Add<SpriteView>().Sprite = art.Find(i % 2 == 0 ? "jewel_yellow" : "jewel_blue");
            Run();

            void Run()
            {
                runner.LocalPosition = new Vector3(-1.5f, y, 0);
                runner.Sequence().Append(runner.MoveTo(new Vector2(-1.5f + Width, y), Seconds).Ease(ease)).Wait(0.5f)
                    .Append(runner.ScaleTo(0, 0.15f)).Append(runner.ScaleTo(0.45f, 0.15f).Ease(Ease.OutBack)).CallAt(Seconds + 0.65f, () => runner.LocalPosition = new Vector3(-1.5f, y, 0))
                    .Wait(0.3f).Call(Run);
            }
        }

        world.Drawing.Camera.Object.Sequence().Wait(3).Append(world.Drawing.Camera.Object.Shake(new Shake(0.5f, 0.2f, 0.2f) { Count = 20 }));
    }
}
