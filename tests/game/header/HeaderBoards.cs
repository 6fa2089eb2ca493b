namespace Zintaro.Tests;

/// <summary>Boards for the tests of the header.</summary>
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
