namespace Zintaro.Tests;

/// <summary>Boards below the header, in its tests and in the gallery.</summary>
static class HeaderBoards
{
    /// <summary>Nine by nine, with moves and without a match.</summary>
    public const string Full = """
        bgpyorgbp
        yobgpybor
        gprygoypb
        oyrgbybrg
        bgpoyrgyp
        rbypgprbo
        pogrbypgy
        ybobogrrb
        grpygbyop
        """;
}
