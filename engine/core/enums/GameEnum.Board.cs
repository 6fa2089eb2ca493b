namespace VoZurovaRevevo;

public static partial class GameEnum
{
    /// <summary>What a board cell is good for.</summary>
    public enum cellType
    {
        NONE = 0, NONE_TRANS = 1, NOINT = 2, HAS_ITEM = 3,
    }

    /// <summary>The directions of gravity, chains and belts.</summary>
    public enum eleDir
    {
        down = 0, up = 1, left = 2, right = 3,
    }

    /// <summary>The eight steps of one cell.</summary>
    public enum moveDir
    {
        down = 0, up = 1, left = 2, right = 3, leftUp = 4, leftDown = 5, rightUp = 6, rightDown = 7,
    }

    /// <summary>The nine parts of a frame of 3 x 3.</summary>
    public enum NINE_PIECE
    {
        topLeft = 0, topMiddle = 1, topRight = 2, middleLeft = 3, middle = 4, middleRight = 5, bottomLeft = 6, bottomMiddle = 7,
        bottomRight = 8,
    }

    /// <summary>The shape of a match.</summary>
    public enum MatchForm
    {
        OTHER = 0, VERTICAL = 1, HORIZONTAL = 2, BIG_CROSS = 3,
    }

    /// <summary>The phase of the board in play.</summary>
    public enum GameModes
    {
        Init = 0, Spawn = 1, Hint = 2, Play = 3, Paused = 4, TimeUp = 5, OutOfMoves = 6, MissionFailed = 7, LevelCleared = 8,
        WaitLaserJewel = 9, Quit = 10, ShowTime = 11, MulDisplayMoveing = 12,
    }
}
