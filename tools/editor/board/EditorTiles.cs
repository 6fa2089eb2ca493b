namespace ZintaroTools;

/// <summary>The tiles of the editor's board, and the marker of the selected cell.</summary>
static class EditorTiles
{
    public static readonly Template Marker = Of("palette_marker", Layers.Effect, order: 1);

    /// <summary>Even cells, odd cells, and a see-through hole, which a designer must be able to tell from a plain one.</summary>
    public static readonly IReadOnlyList<Template> Cells = [Of("cell_light"), Of("cell_dark"), Of("palette_see_through")];

    static Template Of(string picture, string layer = Layers.GameBoard, int order = 0) =>
        new(picture, made => made.Showing(picture, layer, order));
}
