/// <summary>The chest of one floor: shut, or open and ticked off.</summary>
public sealed class TowerNextFloorChest : Component
{
    const float Size = 200, NumberHeight = 56;

    /// <summary>Each floor has a chest of its own colour.</summary>
    static readonly string[] Colours = ["green", "blue", "pink", "orange", "red", "yellow"];

    public static int Floors => Colours.Length;

    public SceneObject openGo { get; private init; } = null!;
    public SceneObject closeGo { get; private init; } = null!;
    public SceneObject okImage { get; private init; } = null!;

    public static string Picture(int floor, bool isOpen) => $"tower_chest_{(isOpen ? "open_" : "")}{ColourOf(floor)}";

    /// <summary>Gives the chest that fills the screen the look of a floor's.</summary>
    public static void Dress(ChestWindow chest, int floor) =>
        chest.Dress("chest_tower_back", "chest_big_treasure", $"chest_tower_box_{ColourOf(floor)}", $"chest_tower_lid_{ColourOf(floor)}");

    public static TowerNextFloorChest On(SceneObject parent, int floor)
    {
        var made = new SceneObject("chest", parent);
        made.Add<Frame>().Size = new Vector2(Size, Size + NumberHeight);
        Layout.TextOn(made, $"{floor}", 46, Letterings.OnDark).Frame.Hold(Anchor.Bottom, new Vector2(Size, NumberHeight + 8), new Vector2(0, -4));
        var chest = new TowerNextFloorChest
        {
            openGo = Layout.PictureOn(made, Picture(floor, isOpen: true), Anchor.Top, Size).Object,
            closeGo = Layout.PictureOn(made, Picture(floor, isOpen: false), Anchor.Top, Size).Object,
            okImage = Layout.PictureOn(made, "tick", Anchor.BottomRight, 84, new Vector2(14, 44)).Object,
        };
        made.Add(chest);
        return chest;
    }

    public void Set(bool open)
    {
        openGo.Active = open;
        okImage.Active = open;
        closeGo.Active = !open;
    }

    static string ColourOf(int floor) => Colours[(floor - 1) % Floors];
}
