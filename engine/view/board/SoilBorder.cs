namespace VoZurovaRevevo.Triple;

/// <summary>The kerb around a field of soil: templates and how they are laid. No piece is turned, for the light always comes from the top left.</summary>
static class SoilBorder
{
    const string Beside = "leftright", Top = "top", Bottom = "bottom", Center = "center";
    const string OuterTop = "leftTopOutCorner", OuterBottom = "leftBootmOutCorner", InnerTop = "leftTopInCorner", InnerBottom = "leftBottomInCorner";

    /// <summary>Above the soil, and below the clouds and ropes on it.</summary>
    const int Order = 50;

    public static readonly OutlinePieces Pieces = new()
    {
        Side = [new(Beside), new(Top), new(Beside), new(Bottom)],
        Run = [new(Beside), new(Top), new(Beside), new(Bottom)],
        Outer = [new(OuterTop), new(OuterTop), new(OuterBottom), new(OuterBottom)],
        Inner = [new(InnerTop), new(InnerTop), new(InnerBottom), new(InnerBottom)],
        Seam = new(Center),
    };

    [Template(Beside)]
    static void FurnishBeside(SceneObject made) => Show(made, "soil_kerb_upright");

    [Template(Top), Template(Bottom)]
    static void FurnishAcross(SceneObject made) => Show(made, "soil_kerb");

    [Template(OuterTop), Template(OuterBottom), Template(InnerTop), Template(InnerBottom)]
    static void FurnishCorner(SceneObject made) => Show(made, "soil_corner");

    /// <summary>A few crumbs hide where two cells meet.</summary>
    [Template(Center)]
    static void FurnishSeam(SceneObject made) => Show(made, "soil_crumbs");

    static void Show(SceneObject made, string picture) => made.Add<SpriteView>(view =>
        (view.Sprite, view.Layer, view.Order) = (PictureNames.Find(picture), Layers.Cage, Order));
}
