namespace ZintaroTools;

/// <summary>The panels of the detail area.</summary>
public enum viewType
{
    none = 0, item = 1, gird = 2, spawn = 3, gravity = 4, ghostWall = 5, mole = 6, chain = 7, rocketGun = 8, soil = 9, battery = 10,
    fishTank = 11, teleporter = 12, gluttonousSnake = 13, shark = 14, catbag = 15,
}
