namespace Zintaro.Tests;

public sealed class AssetTests
{
    static readonly Template Spark = new("Spark", static _ => { });

    [Fact]
    public void Sleeping_effects_are_used_again_oldest_first()
    {
        using var test = new TestWorld();
        Errors.Expect("no template \"nothing\"");
        var assets = EngineAssetManager.Instance;
        Assert.True(assets.container.Set("spark", Spark));
        var first = assets.GetSceneObject("spark", getFromPool: true)!;
        var second = assets.GetSceneObject("spark", getFromPool: true)!;
        Assert.NotSame(first, second);

        second.Active = first.Active = false;
        Assert.Same(first, assets.GetSceneObject("spark", getFromPool: true));
        Assert.NotSame(first, assets.GetSceneObject("spark", getFromPool: false));
        first.Destroy();
        Assert.Same(second, assets.GetSceneObject("spark", getFromPool: true));
        Assert.Null(assets.GetSceneObject("nothing", getFromPool: true));
    }

    [Fact]
    public void Packed_content_is_not_warned_of_during_a_purchase()
    {
        using var test = new TestWorld();
        QvGameData.isShowWaiting = true;
        Assert.NotNull(EngineAssetManager.Instance.GetAudio("buttonClick"));
        Assert.NotNull(TripleAssetManager.Instance.GetJewelSprite(jewelColor.red, powerUpType.NONE));
        Assert.Empty(test.Lines);
    }

    [Fact]
    public void A_level_makes_ahead_what_its_elements_need()
    {
        using var test = new TestWorld();
        var assets = EngineAssetManager.Instance;
        var relation = new AssetItemTypeRelation();
        foreach (var (key, type) in new[] { ("fire", itemType.FIRE), ("ice", itemType.ICE), ("none", itemType.NONE), ("fire", itemType.ICE) })
            relation.asset.Add(new AssetItemTypeRelation.AssetKey2ItemType(key, type));
        relation.Init();
        assets.relations = relation.dict;
        foreach (var key in (string[])["fire", "ice", "none", "all"])
            assets.container.Set(key, new Template(key, static made => made.Add<DontUnload>()), pPreloadCount: 2);
        assets.container.Set("later", Spark);

        assets.PreLoad([itemType.FIRE]);
        Assert.Equal(["all(Clone)", "all(Clone)", "fire(Clone)", "fire(Clone)"], Made());
        assets.PreLoad([itemType.FIRE]);
        Assert.Equal(8, Made().Count());

        IEnumerable<string> Made() => test.World.Scenes.FindAll<DontUnload>(alsoSleeping: true).Select(effect => effect.Object.Name).Order();
    }

    [Fact]
    public void The_holders_of_templates_are_made_once_and_outlive_a_scene()
    {
        using var test = new TestWorld();
        var (assets, resources) = (AssetManager.Instance, ResourceManagerNew.current);
        var template = resources.LoadSceneObject(BananaArrowControl.Key);
        Assert.NotNull(template);

        test.World.Scenes.Define("next", static () => { });
        test.World.Scenes.Open("next");
        Assert.Same(assets, AssetManager.Instance);
        Assert.Same(resources, ResourceManagerNew.current);
        Assert.Same(template, resources.LoadSceneObject(BananaArrowControl.Key));
    }

    [Fact]
    public void The_first_asset_of_a_key_counts_until_it_is_changed()
    {
        var list = new AssetContainerRes();
        Assert.False(list.Set("", 1));
        Assert.False(list.Set("a", null));
        Assert.True(list.Set("a", 1, pPreloadCount: 3));
        Assert.True(list.Set("a", 2));
        Assert.Equal(1, list.Get("a")!.obj);
        Assert.True(list.AddOrModify("a", 4, pPreloadCount: 9));
        Assert.Equal(new AssetInfo("a", 4, 0, 3), list.Get("a"));
        Assert.Same(list.Get("a"), Assert.Single(list.GetPreLoadAsset()));
        Assert.True(list.AddOrModify("b", 5));
        Assert.Equal(3, list.asset.Count);
        Assert.True(list.AddOrModify("b", null));
        Assert.Null(list.GetFromList("b")!.obj);
        Assert.Null(list.GetFromList(""));
    }

    [Theory]
    [InlineData(jewelColor.blue, powerUpType.NONE, "", false, "jewel_blue")]
    [InlineData(jewelColor.pink, powerUpType.BOMB, "", true, "lit_bomb_pink")]
    [InlineData(jewelColor.red, powerUpType.LINE, "", true, "lit_line_horizontal_red")]
    [InlineData(jewelColor.red, powerUpType.LINE, "", false, "lit_line_vertical_red")]
    [InlineData(jewelColor.green, powerUpType.MISSILE, "dualrocket", false, "lit_missile_twin_green")]
    [InlineData(jewelColor.blue, powerUpType.WIND_MILL, "", false, null)]
    public void Jewels_find_their_picture(jewelColor color, powerUpType powerUp, string name, bool horizontal, string? picture)
    {
        using var test = new TestWorld();
        Assert.Equal(picture, TripleAssetManager.Instance.GetJewelSprite(color, powerUp, name, horizontal)?.Name);
        Assert.Empty(test.Lines);
    }

    [Fact]
    public void To_ask_for_the_same_jewel_again_allocates_nothing()
    {
        using var test = new TestWorld();
        Ask();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        static void Ask()
        {
            for (var i = 0; i < 100; i++)
                TripleAssetManager.Instance.GetJewelSprite(jewelColor.red, powerUpType.LINE);
        }
    }

    [Fact]
    public void Pictures_from_elsewhere_are_handed_over_when_they_are_there()
    {
        using var test = new TestWorld();
        var (face, other) = (AssetLoader.LoadSprite("jewel_red"), AssetLoader.LoadSprite("jewel_blue"));
        var got = new List<object?>();
        AssetLoader.Instance.LoadSpriteSync("face", got.Add);
        AssetCache.Instance.AddSprite("face", face);
        AssetCache.Instance.AddSprite("face", other);
        AssetLoader.Instance.LoadSpriteSync("face", got.Add);
        Assert.Same(face, Assert.Single(got));
    }

    [Fact]
    public void Whatever_ships_is_found_by_its_path()
    {
        using var test = new TestWorld();
        Errors.Expect("nowhere");
        Assert.IsType<Sprite>(AssetLoader.LoadObject("jewel_red"));
        Assert.Contains("version=", Assert.IsType<string>(AssetLoader.LoadObject("Data/GameConfig.txt")));
        Assert.Empty(test.Lines);
        Assert.Null(AssetLoader.LoadObject("nowhere"));
        Assert.Single(test.Lines);
    }

    [Fact]
    public void A_missing_picture_shows_the_default_icon()
    {
        using var test = new TestWorld();
        Errors.Expect("no picture \"nowhere\"");
        Assert.Equal("special_line_vertical_orange", IconLoader.LoadJewelIcon(jewelColor.orange, powerUpType.LINE)?.Name);
        Assert.Equal("special_windmill", IconLoader.LoadJewelIcon(jewelColor.red, powerUpType.WIND_MILL)?.Name);
        Assert.Equal("booster_double_missile_start", IconLoader.LoadItemIconBegin(1)?.Name);
        Assert.Null(IconLoader.LoadItemIconBegin(3));
        Assert.Null(IconLoader.LoadItemIconBegin(-1));
        Assert.Equal("mystery_box", AssetLoader.LoadSprite("nowhere")?.Name);
    }

    [Fact]
    public void Every_name_leads_to_a_shipped_picture()
    {
        using var test = new TestWorld();
        Assert.Empty(new PicturesRule().Check(new ContentSources("")));
    }
}
