using System.Globalization;

namespace Zintaro.Gallery;

/// <summary>A level that is won before its first move: the message, the moves that become line blasters, the quick end.</summary>
/// <remarks><c>gallery bonus --level 12 --moves 8</c></remarks>
static class Bonus
{
    [GalleryScene("bonus")]
    static void Build(World world)
    {
        QvGameData.CurrentLevel = Number("--level", 12);
        PlayScene.Build();
        GameManagerSplit.current!.StartRoutine(Win());
    }

    static IEnumerator<Wait> Win()
    {
        var loop = GameManager.current!;
        yield return Wait.Until(() => loop.GameMode == VoZurovaRevevo.GameEnum.GameModes.Play);
        HeaderMoves.current!.SetMoves(Number("--moves", 8));
        foreach (var target in loop.level.targetInfoDict.Values)
            target.currentNum = 0;
        loop.IsLevelCompleted();
    }

    static int Number(string option, int usual) => int.Parse(Options.Find(option) ?? $"{usual}", CultureInfo.InvariantCulture);
}
