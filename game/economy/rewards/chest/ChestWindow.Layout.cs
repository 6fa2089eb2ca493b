/// <content>The chest, and how it lands, hops and opens.</content>
public abstract partial class ChestWindow
{
    internal const float ChestSize = 590;

    Popup _popup = null!;

    public AwardFan itemsAni { get; private set; } = null!;
    public Image[] ChestSprites { get; private set; } = [];
    public SceneObject PackageObj { get; private set; } = null!;
    public SceneObject clickBG { get; private set; } = null!;

    /// <summary>Hides the scene until the awards have arrived.</summary>
    protected SceneObject Ground { get; set; } = null!;

    /// <summary>Gives the parts other pictures, in the order of <see cref="ChestSprites"/>.</summary>
    public void Dress(params string[] pictures)
    {
        foreach (var (part, picture) in ChestSprites.Zip(pictures))
            part.Sprite = PictureNames.Find(picture) ?? part.Sprite;
    }

    /// <summary>The four movements, under the names that a kind of chest gives them.</summary>
    protected static string ChestClips(string appear, string idle, string open, string leave) => $"""
        {appear}
          offset sheet/chest: steady 0 0 1500, 0.14 0 1120, 0.28 0 200
          scale sheet/chest:  0 0.9 1.15, 0.27 0.9 1.15, 0.34 1.2 0.8, 0.45 0.96 1.05, 0.55 1
          scale sheet/title:  0 0, 0.25 0, 0.43 1.08, 0.55 1
          scale sheet/halo:   0 0, 0.28 0, 0.55 1
          offset sheet/shadow: 0 0 200
          scale sheet/shadow:  0 0, 0.28 1
          visible sheet/chest/back:     0 off
          visible sheet/chest/treasure: 0 off

        {idle} loops
          offset sheet/chest:    0 0 200, 0.75 0 200, 0.95 0 290, 1.13 0 200, 2 0 200
          scale sheet/chest:     0 1, 0.55 1, 0.72 1.1 0.88, 0.85 0.94 1.1, 1.08 1, 1.18 1.1 0.9, 1.32 0.98 1.02, 1.45 1
          turn sheet/chest:      0 0, 0.78 0, 0.88 4, 1 -4, 1.13 0
          scale sheet/chest/lid: 0 1, 0.85 1, 0.98 1 1.08, 1.15 1
          offset sheet/shadow:   0 0 200
          scale sheet/shadow:    0 1, 0.75 1, 0.95 0.8, 1.13 1
          call: 0.75 PlayIdleSound

        {open}
          offset sheet/chest:         0 0 200, 0.2 0 0
          scale sheet/chest:          0 1, 0.18 1.2 0.78, 0.3 0.92 1.14, 0.46 1.03 0.97, 0.6 1, 1.15 1
          turn sheet/chest:           0 0
          scale sheet/halo:           0 1, 0.22 0
          offset sheet/shadow:        0 0 200, 0.2 0 0
          scale sheet/shadow:         0 1
          scale sheet/chest/lid:      steady 0 1, 0.18 1, 0.25 1 0.3
          scale sheet/chest/back:     0 1 0.3, 0.25 1 0.3, 0.36 1.04 1.22, 0.5 1 0.94, 0.62 1
          scale sheet/chest/treasure: 0 0.9 0.2, 0.25 0.9 0.2, 0.42 1 1.25, 0.58 1
          visible sheet/chest/lid:      0 on, 0.25 off
          visible sheet/chest/back:     0 off, 0.25 on
          visible sheet/chest/treasure: 0 off, 0.25 on
          visible sheet/chest/light:    0 off, 0.25 on
          visible sheet/rays:           0 off, 0.25 on
          visible sheet/confetti:       0 off, 0.25 on

        {leave}
          scale sheet/chest:   0 1, 0.06 1.06, 0.22 0
          scale sheet/title:   0 1, 0.06 1.06, 0.22 0
          scale sheet/shadow:  0 1, 0.22 0
          scale sheet/rays:    0 1, 0.3 0
          visible sheet/chest: 0 on, 0.22 off
        """;

    /// <summary>Adds the chest below its ribbon, and answers the sheet that holds them.</summary>
    protected SceneObject FurnishSheet(Popup popup)
    {
        _popup = popup;
        popup.replaceClose = BackgroundOnClick;
        var sheet = RewardScreen.Sheet(Object);
        FurnishChest(sheet);
        RewardScreen.Ribbon(sheet);
        return sheet;
    }

    /// <summary>Adds what lies over the sheet: the package, the awards and the area that takes a click.</summary>
    protected void FurnishFront()
    {
        PackageObj = RewardScreen.Package(Object);
        PackageObj.Active = false;
        itemsAni = RewardScreen.Awards(Object);
        clickBG = new SceneObject("click", Object).Add<AnyClick>(area => area.Chest = this).Frame.Fill().Object;
    }

    void FurnishChest(SceneObject sheet)
    {
        // From its foot, towards which it squashes. Both lids fold at the hinge.
        Vector2 middle = new(0, 244), hinge = new(0, 216);
        var halo = RewardScreen.Place(sheet, "halo", new Vector2(0, -70));
        Rays.On(halo, default, size: 1700);
        Layout.PictureOn(RewardScreen.Place(sheet, "shadow", new Vector2(0, -500)), "chest_big_shadow", Anchor.Center, ChestSize * 1.15f, middle * 1.15f);
        var chest = RewardScreen.Place(sheet, "chest", new Vector2(0, -500));
        RewardScreen.Light(chest, hinge + new Vector2(0, 40));
        var back = Part(RewardScreen.Place(chest, "back", hinge), "chest_big_back", middle - hinge);
        var treasure = Part(RewardScreen.Place(chest, "treasure", hinge), "chest_big_treasure", middle - hinge);
        ChestSprites = [back, treasure, Part(chest, "chest_big_box", middle), Part(RewardScreen.Place(chest, "lid", hinge), "chest_big_lid", middle - hinge)];

        static Image Part(SceneObject parent, string picture, Vector2 offset) => Layout.PictureOn(parent, picture, Anchor.Center, ChestSize, offset);
    }

    /// <summary>Unlike a button it does not shrink under the finger, so the screen's edge counts too.</summary>
    sealed class AnyClick : Touchable
    {
        public ChestWindow Chest { get; set; } = null!;

        protected override void OnClicked() => Chest.BackgroundOnClick();
    }
}
