using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <summary>The kerb that makes one slab of a field of soil. It lies within the field, so two fields that touch show two.</summary>
/// <remarks>Its pieces are drawn for the right side and the top right corner, and lit from straight above, so that they can be turned.</remarks>
static class SoilBorder
{
    public const string Beside = "leftright", Top = "top", Bottom = "bottom";
    public const string OuterTop = "leftTopOutCorner", OuterBottom = "leftBootmOutCorner";

    const string Center = "center", InnerTop = "leftTopInCorner", InnerBottom = "leftBottomInCorner";

    /// <summary>Above the soil, and below the clouds and ropes on it.</summary>
    const int Order = 50;

    public static readonly OutlinePieces Pieces = new()
    {
        Side = AllRound(BorderDisplay.GetEdgePrefab),
        Run = AllRound(BorderDisplay.GetEdgePrefab),
        Outer = AllRound(BorderDisplay.GetOutCornerPrefab),
        Inner = [new(InnerTop), new(InnerTop, 1), new(InnerBottom, 2), new(InnerBottom, 3)],
        Seam = new(Center),
    };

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

    static void Show(SceneObject made, string picture) => made.Showing(picture, Layers.Cage, Order);
}
