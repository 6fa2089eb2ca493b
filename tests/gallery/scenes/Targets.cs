using Zintaro.UI;

namespace Zintaro.Gallery;

/// <summary>The counters of targets, and the flights to them.</summary>
static class Targets
{
    const float Ready = 4;

    [GalleryScene("target-icons")]
    static void Icons(World world)
    {
        var grid = Paper().Grid(columns: 4, gap: 12);
        foreach (var type in Enum.GetValues<TargetType>().Skip(1))
            Counter(grid, CounterLook.Beside, type, wanted: 3 * (int)type, left: 3 * (int)type, hasEnded: false);
    }

    [GalleryScene("target-counters")]
    static void Counters(World world)
    {
        var paper = Paper();
        foreach (var look in new[] { CounterLook.Beside, CounterLook.Below, CounterLook.IconOnly })
        {
            var row = paper.Band().Row();
            foreach (var (type, left) in new[] { (TargetType.Crate, 888), (TargetType.Penguin, 4), (TargetType.pink, 0) })
                Counter(row, look, type, wanted: 888, look == CounterLook.IconOnly ? null : left, hasEnded: look == CounterLook.Below);
        }
    }

    /// <summary>The panel is there after 1 s, and five of each target leave after 4 s: <c>--targets Crate,Dragon,Tortoise</c>.</summary>
    [GalleryScene("target-flights")]
    static void Flights(World world)
    {
        var types = (Options.Find("--targets") ?? "pink,Crate,Dragon").Split(',').Select(Enum.Parse<TargetType>).ToList();
        var level = BoardText.Read(string.Join('\n', Enumerable.Repeat(".........", 9)));
        level.baseConfig.easyMoves = 23;
        level.targetList.AddRange(types.Select((type, i) => new N_TargetConfig(GameDefine.TARGET_ID_OFFSET + (int)type, 5 + 13 * i)));
        LevelLoader.SetEditingLevConfig(level);
        PlayScene.Build();
        PlayNewSceneObjs.instance!.After(Ready, () =>
        {
            foreach (var (slot, type) in types.Index())
                for (var i = 0; i < 5; i++)
                    Collect(type, new Vector3(2 + i, 1 + 2 * slot, 0), variant: i % 3);
        });
    }

    static void Collect(TargetType type, Vector3 cell, int variant)
    {
        var thing = GoCreator.CreateSpriteGo(PictureNames.Find($"TargetIcon_{type}"), Layers.Default, 0);
        thing.Position = cell;
        if (type == TargetType.Dragon)
            Header.current!.OnBananaDrop(thing);
        else
            Header.current!.UpdateTargetNumber(thing, IsLeaves: false, $"{type}", exValue: variant);

        // Where a picture flies, the thing itself has broken.
        thing.Active = thing.Get<SpriteView>()!.Layer == Layers.Effect;
    }

    static Layout Paper()
    {
        var paper = Layout.PictureOn(Canvas.Create("Canvas").Object, "panel").Object;
        paper.Add<Column>().Padding = new Vector4(44, 70, 44, 70);
        return new Layout(paper, 990);
    }

    static void Counter(Layout place, CounterLook look, TargetType type, int wanted, int? left, bool hasEnded)
    {
        var counter = FruitCounter.On(place.Object, look);
        counter.SetObstacleName(type, new LevelTargetInfo(type, wanted) { currentNum = left ?? 0 });
        if (left is { } count)
            counter.SetCount(count, notCheck: hasEnded);
    }
}
