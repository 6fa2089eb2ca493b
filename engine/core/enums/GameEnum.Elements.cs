namespace VoZurovaRevevo;

public static partial class GameEnum
{
    /// <summary>The element layers of a board cell; a cell holds at most one element a layer.</summary>
    public enum itemDataType
    {
        fixBackground = 0, bottomJewel = 1, middileJewel = 2, topJewel = 3, trans = 4, ropeVertical = 5, spread = 6,
        jumperline = 7, drop = 8, ropeHorizontal = 9, underground = 10, gravity = 11, cover = 12, jewelDecorate = 13,
        conveyor = 14, COUNT = 15, target = 100, All = 999,
    }

    /// <summary>The kinds of element. Kinds 1 to 6 are the jewels, one a colour.</summary>
    public enum itemType
    {
        NONE = 0, RED_JEWEL = 1, GREEN_JEWEL = 2, BLUE_JEWEL = 3, PINK_JEWEL = 4, YELLOW_JEWEL = 5, ORANGE_JEWEL = 6,
        RANDOM_COLOR = 7, WIND_MILL = 8, CROWN = 9, WALL = 10, PEARL = 11, MINE = 12, SLIME = 13, CASE = 14, DRAGON = 15,
        SWITCH = 16, BIG_WALL = 17, BIG_MINE = 18, GIFT_BOX = 19, MAGIC_BOX = 20, PUZZLE = 21, CHAIN = 22, LILIPAD = 23,
        ICE = 24, TELEPORTER = 25, DROP = 26, CIRRUS = 27, SPREAD = 28, DRGONDROP = 29, SNAKE = 30, ROPE = 31, FIRE = 32,
        PENGUIN = 33, BIRDCAGE = 34, FIREBASKET = 35, JUMPLINE = 36, JUMPER = 37, JUMPEREND = 38, SPAWN = 39, DOG = 40,
        DOGEND = 41, GRAVITY = 42, CLOUND = 43, HITJEWELCREATER = 44, GEMBOX = 45, BOSS = 46, TORTOISE = 47, ICESHELL = 48,
        GHOSTWALL = 49, CONVEYOR = 50, FLOWER = 51, MOLE = 52, PUFFER = 53, SEWAGETANK = 54, SEWAGE = 55, MISTERYBOX = 56,
        ROCKETGUN = 57, SOIL = 58, SKULL = 59, BIG_WINDMILL = 60, NEST = 61, FISH_TANK = 62, GLUTTONOUS_SNAK = 63, SHARK = 64,
        DOGFOOD = 65, DROPBLOCK = 66, ROCKMINE = 67, CATBAG = 68,
    }

    /// <summary>The colours of jewels.</summary>
    public enum jewelColor
    {
        red = 0, green = 1, blue = 2, pink = 3, yellow = 4, orange = 5, COUNT = 6, NONE = 7,
    }

    /// <summary>The special jewels.</summary>
    public enum powerUpType
    {
        NONE = 0, LINE = 1, BOMB = 2, WIND_MILL = 3, LASERGUN = 4, COMBIN_BOMB = 5, DYE = 6, MISSILE = 7, POW = 8, DARTS = 9,
        CHANGE_COLOR = 10, CASE = 11, BUTTERFLY = 12, TIME_BOMB = 13, FLYTNT = 14,
    }

    /// <summary>What a missile does where it lands.</summary>
    public enum missileType
    {
        NORMAL = 0, LINE = 1, BOOM = 2, FLYTNT_NORMAL = 3, FLYTNT_LINE = 4, FLYTNT_BOOM = 5,
    }
}
