using System.Numerics;

/// <content>The looks of what stands below the ribbon: stars, crowns or the tower's floor, with drops to their left and a rank to their right.</content>
public sealed partial class ObjectivesNewControl
{
    void FurnishTop(Layout body)
    {
        var top = Place("top", body.Object, Anchor.Center, new Vector2(body.Width, TopHeight));
        starGo = Place("stars", top, Anchor.Bottom, new Vector2(body.Width, 214), new Vector2(0, 22));
        Decoration(starGo, "star_light", Anchor.Center, 640, new Vector2(0, -14));
        _stars = new Layout(starGo, body.Width).Stars();
        Stars = [_stars[0], _stars[1], _stars[2]];
        FurnishCrowns();
        FurnishTower(new Layout(top, 500).At(Anchor.Bottom, new Vector2(0, 16)).Column(gap: 16));
        FurnishDrop(Place("drop", top, Anchor.BottomLeft, new Vector2(SideSize), new Vector2(-18, 30)));

        (starRankingGo, starRankText) = FurnishRank(top, "trophy", OpenStarRankingDlg);
        (rankingGo, rankText) = FurnishRank(top, "crown", OpenCrownRankingDlg);
        rankActivityLastTimeText = Line(rankingGo, 28, Letterings.OnPaper, Anchor.Bottom, SideSize + 20, new Vector2(0, -50));
    }

    void FurnishCrowns()
    {
        loopCrownBgSceneObject = Hidden(Place("crowns", starGo, Anchor.Center, Vector2.Zero));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1, 0])
        {
            var offset = new Vector2(side * 176, Math.Abs(side) * -26);
            Decoration(loopCrownBgSceneObject, "crown_empty", Anchor.Center, side == 0 ? 200 : 156, offset).Object.LocalRotation = side * -10;
        }
    }

    void FurnishTower(Layout floor)
    {
        const float counterWidth = 240, livesScale = 0.86f;
        towerProgressRoot = Hidden(floor.Object);
        var counters = floor.Row();
        var lives = new SceneObject("lives", counters.Object).Add<Frame>();
        lives.Size = CounterFace.Size * livesScale;
        goldLife = GoldLifeDisplay.On(lives.Object, buy: false);
        goldLife.Object.LocalScale = new Vector2(livesScale);
        _coinText = counters.Pill("coin", width: counterWidth);

        slider = floor.ProgressBar();
        slider.Text.Object.Active = false;
        (sliderImg3, sliderImg5) = (Scale(3), Hidden(Scale(5)));
        slider.Mark(1, "chest_closed", 104);

        SceneObject Scale(int levels)
        {
            var marks = Enumerable.Range(1, levels - 1).Select(step => slider.Mark((float)step / levels, "slider_knob", 40).Object).ToList();
            var scale = new SceneObject($"scale of {levels}", marks[0].Parent).Add<Frame>().Fill().Object;
            marks.ForEach(mark => mark.Parent = scale);
            return scale;
        }
    }

    void FurnishDrop(SceneObject place)
    {
        dropObj = Hidden(place);
        Decoration(place, "award_dish", Anchor.Center, SideSize * 1.2f);

        // The drops tell their own sizes, of up to 210.
        var shrunk = Place("icon", place, Anchor.Center, Vector2.Zero);
        shrunk.LocalScale = new Vector2(0.52f);
        dropIcon = Decoration(shrunk, "gift_box", Anchor.Center, SideSize);
        dropNum = Number(Letterings.OnPicture);
        dropNum_loop = Number(Letterings.OnBlue);

        Label Number(Lettering lettering) => Line(place, 42, lettering, Anchor.Bottom, SideSize, new Vector2(0, -20));
    }

    static (SceneObject Button, Label Rank) FurnishRank(SceneObject top, string picture, Action pressed)
    {
        var button = Hidden(Place(picture, top, Anchor.BottomRight, new Vector2(SideSize), new Vector2(18, 30)));
        Decoration(button, "award_dish", Anchor.Center, SideSize * 1.2f);
        Decoration(button, picture, Anchor.Center, 86, new Vector2(0, 6));
        Layout.Pressable(button, pressed);
        return (button, Line(button, 42, Letterings.OnPicture, Anchor.Bottom, SideSize, new Vector2(0, -20)));
    }
}
