using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <summary>The kerb that makes one slab of a field of soil. It lies within the field, so two fields that touch show two.</summary>
/// <remarks>Its pieces are drawn for the right side and the top right corner, and lit from straight above, so that they can be turned.</remarks>
static class SoilBorder
{
    const string Beside = "leftright", Top = "top", Bottom = "bottom", Center = "center";
    const string OuterTop = "leftTopOutCorner", OuterBottom = "leftBootmOutCorner", InnerTop = "leftTopInCorner", InnerBottom = "leftBottomInCorner";

    /// <summary>Above the soil, and below the clouds and ropes on it.</summary>
    const int Order = 50;

    public static readonly OutlinePieces Pieces = new()
    {
        Side = AllRound(GetEdgePrefab),
        Run = AllRound(GetEdgePrefab),
        Outer = AllRound(GetOutCornerPrefab),
        Inner = [new(InnerTop), new(InnerTop, 1), new(InnerBottom, 2), new(InnerBottom, 3)],
        Seam = new(Center),
    };

    /// <summary>The kerb of a side, by its degrees from the right one.</summary>
    static string GetEdgePrefab(int rotation) => rotation switch { 0 or 180 => Beside, 90 => Top, _ => Bottom };

    /// <summary>The kerb of a corner, by its degrees from the top right one.</summary>
    static string GetOutCornerPrefab(int rotation) => rotation is 0 or 90 ? OuterTop : OuterBottom;

    static ImmutableArray<OutlinePiece> AllRound(Func<int, string> template) =>
        [.. Enumerable.Range(0, 4).Select(turn => new OutlinePiece(template(90 * turn), turn))];

    [Template(Beside), Template(Top), Template(Bottom)]
    static void FurnishSide(SceneObject made) => Show(made, "soil_kerb");

    [Template(OuterTop), Template(OuterBottom)]
    static void FurnishCorner(SceneObject made) => Show(made, "soil_corner");

    [Template(InnerTop), Template(InnerBottom)]
    static void FurnishInnerCorner(SceneObject made) => Show(made, "soil_inner_corner");

    /// <summary>A few crumbs hide where two cells meet.</summary>
    [Template(Center)]
    static void FurnishSeam(SceneObject made) => Show(made, "soil_crumbs");

    static void Show(SceneObject made, string picture) => made.Add<SpriteView>(view =>
        (view.Sprite, view.Layer, view.Order) = (PictureNames.Find(picture), Layers.Cage, Order));
}
