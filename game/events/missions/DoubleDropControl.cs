using System.Numerics;
using static VoZurovaRevevo.GameEnum;

/// <summary>The tip that explains the double collector, with what the mission collects.</summary>
public sealed class DoubleDropControl : Component
{
    public const string Tip = "doubleDropItemTipPrefab";

    public SceneObject collectJewelIcon { get; private set; } = null!;
    public SceneObject makePowerUpJewelIcon { get; private set; } = null!;
    public Canvas CanvasObj { get; private set; } = null!;

    public void Set(switchType t) =>
        (collectJewelIcon.Active, makePowerUpJewelIcon.Active) = (t == switchType.collectJewelMission, t != switchType.collectJewelMission);

    protected override void OnStart() => CanvasObj.Layer = Layers.UILayer;

    [Template(Tip)]
    static void Furnish(SceneObject made)
    {
        const float width = 690, iconSize = 84, textWidth = 500;
        var tip = made.Add<DoubleDropControl>();
        tip.CanvasObj = made.Add<Canvas>(static canvas => canvas.Order = 210);
        // The panel stands on its arrow, however high it is.
        var panel = Layout.PictureOn(made, "tip_panel").Frame.Hold(Anchor.Bottom, Vector2.Zero, new Vector2(0, 165)).Object;
        panel.Add<Column>(static column => (column.Gap, column.Padding, column.Least) = (6, new Vector4(40, 36, 40, 24), new Vector2(360, 0)));
        var arrow = Layout.PictureOn(made, "tip_arrow").Object;
        (arrow.LocalPosition, arrow.LocalScale) = (new Vector3(0, 157, 0), new Vector2(1, -1));

        // Side by side they are as high as a row of the list, and hide no more of it.
        var row = Layout.InTip(panel, width).Row(gap: 16);
        (tip.collectJewelIcon, tip.makePowerUpJewelIcon) = (Target(switchType.collectJewelMission), Target(switchType.makePowerUpJewelMission));
        row.Text("x2", 64, Letterings.Golden);
        row.Text("IDS_MISSION_DOUBLE", 36).LongestLine = textWidth;
        foreach (var picture in made.GetAllBelow<Image>(alsoSleeping: true))
            picture.KeepsClicks = false;
        tip.Set(switchType.collectJewelMission);

        SceneObject Target(switchType mission)
        {
            var picture = row.Picture("collectJewelIcon_red", iconSize);
            CollectMissionDlgControl.ShowTarget(picture, mission);
            return picture.Object;
        }
    }
}
