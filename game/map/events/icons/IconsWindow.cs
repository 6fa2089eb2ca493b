/// <summary>All icons of one side of the map, with their names. A press on one does what it does on the map.</summary>
public sealed class IconsWindow : Component
{
    public const string Window = "UI/LevelMap/Icons";

    const int InARow = 4;

    static readonly Vector2 TileSize = new(203, 308);

    readonly List<(MapIcon Icon, SceneObject Tile)> _tiles = [];
    Layout _grid = null!;

    Popup Popup => Get<Popup>()!;

    public SceneObject TileOf(MapIcon icon) => _tiles.Find(tile => tile.Icon == icon).Tile;

    public void Show(List<MapIcon> icons)
    {
        foreach (var icon in icons)
            _tiles.Add((icon, AddTile(icon)));
    }

    /// <summary>A click beside the window closes it.</summary>
    protected override void OnStart() => Popup.m_background?.Add<UserDefineClick>().leftClick += _ => Popup.Close();

    /// <summary>An event may end meanwhile.</summary>
    protected override void OnStep()
    {
        foreach (var (icon, tile) in _tiles)
            tile.Active = icon.Object.Active;
    }

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        window.Spacing(gap: 20, above: 132, below: 66);
        window.Title("IDS_MAP_EVENTS");
        made.Add<IconsWindow>(icons => icons._grid = window.Grid(InARow, gap: 8));
        window.CloseButton();
    }

    SceneObject AddTile(MapIcon icon)
    {
        const float aboveMiddle = 43, nameSize = 27, margin = 1;
        var tile = Layout.PictureOn(_grid.Object, "band");
        tile.Frame.Size = TileSize;
        foreach (var part in (ReadOnlySpan<SceneObject>)[icon.Face, icon.Details])
        {
            var twin = new SceneObject(part.Name, tile.Object) { LocalPosition = new Vector3(0, aboveMiddle, 0) };
            twin.Add<TwinView>(view => view.Original = part);
        }

        var name = Layout.TextOn(tile.Object, icon.Title(), nameSize, Letterings.OnPaper);
        name.Align = Anchor.Top;
        name.Frame.Hold(Anchor.Bottom, new Vector2(TileSize.X - 2 * margin, 66), new Vector2(0, 10));
        Layout.Pressable(tile.Object, () =>
        {
            Popup.Close();
            icon.Press();
        });
        return tile.Object;
    }
}
