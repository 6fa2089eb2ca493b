namespace VoZurovaRevevo;

public static partial class GameEnum
{
    /// <summary>What a level asks the player to collect or clear.</summary>
    public enum TargetType
    {
        None = 0, Crate = 1, HardRock = 2, SoftRock = 3, Leaves = 4, red = 5, yellow = 6, blue = 7, green = 8, pink = 9,
        orange = 10, Fire = 11, Skull = 12, BlackGhost = 13, LeavesSpread = 14, Eye = 15, Snake = 16, HairBall = 17,
        Penguin = 18, GiftBox = 19, BirdCage = 20, lilipad = 21, Puzzle = 22, Dragon = 23, Jumper = 24, DogEnd = 25, Gem = 26,
        Boss = 27, Tortoise = 28, ColorCrate = 29, Flower = 30, MoleDiamond = 31, Bubble = 32, sewage = 33, FishTank = 34,
        fish = 35, GluttonousSnake = 36, DogFood = 37, Ice = 38, DropBlock = 39, RockMine = 40, CatBackpack = 41,
    }

    /// <summary>The pictures that a puzzle can hide.</summary>
    public enum puzzelType
    {
        ship = 0, skull = 1, chest = 2, dagger = 3, sword = 4, crate = 5, fire = 6, inferno = 7, switchPuzzel = 8,
        gemPuzzle = 9, mysteryPuzzle = 10, switchSmall = 11, skullReplace = 12, ghost = 13, bat = 14, mysteryPuzzle2 = 15,
        puzzle22 = 16, puzzle23 = 17, puzzle33 = 18, puzzle32 = 19,
    }

    /// <summary>Where a level is played.</summary>
    public enum levelCategory
    {
        normal = 0, tower = 1, loop = 2,
    }

    /// <summary>How hard a level is meant to be.</summary>
    public enum levelDifficulty
    {
        easy = 0, normal = 1, hard = 2,
    }

    /// <summary>How a level ended.</summary>
    public enum levelResult
    {
        suc = 0, lose = 1, quit = 2,
    }

    /// <summary>Where the text of a level is read from.</summary>
    public enum LevelFormat
    {
        Json = 0, Bundle = 1,
    }
}
