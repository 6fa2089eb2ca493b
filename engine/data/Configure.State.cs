namespace VoZurovaRevevo.Triple;

/// <content>What windows tell each other. Most of it is stored by those who use it.</content>
public sealed partial class Configure
{
    public static readonly Vector3 NoMapPlace = new(-1, -1, 0);

    /// <summary>When the game was first started.</summary>
    public string registerDateTime { get; set; } = "";

    public int powersavingmode { get; set; }

    /// <summary>The frames a second that the player chose; 0 means 60.</summary>
    public int frame_number { get; set; }

    /// <summary>The gift packs that were bought, joined by ":".</summary>
    public string alreadyBuyId { get; set; } = "";

    /// <summary>An award of a challenge level that waits to be taken; 0 for none.</summary>
    public int challengeAwardId { get; set; }

    /// <summary>The level to open next from the map or the tower.</summary>
    public int level { get; set; }

    /// <summary>The button on which the avatar stood last. Zero before the first map; <see cref="NoMapPlace"/> after a start in a level.</summary>
    public Vector3 OldPos { get; set; }

    /// <summary>The level that was just won, whose way the map shows; -1 for none.</summary>
    public int curPassLevel { get; set; } = -1;

    /// <summary>The level that is played again; -1 for none.</summary>
    public int ReplayLevel { get; set; } = -1;

    /// <summary>Whether the map has yet to prepare the levels in this run.</summary>
    public bool FirstLoadLevelFactory { get; set; } = true;

    /// <summary>Whether the header still counts up moves that were added.</summary>
    public bool IsAddMoving { get; set; }

    /// <summary>1 once the player wrote to us instead of rating the game.</summary>
    public int HateGame { get; set; }

    /// <summary>The stars chosen in the rating window.</summary>
    public int StarLevel { get; set; }

    /// <summary>The shop's waiting window while it is open.</summary>
    public SceneObject? shopWaitWin { get; set; }

    /// <summary>The colours of the jump lines by their index.</summary>
    public Color[] lineColor { get; } = [Color.Hex("#5CD6C4"), Color.Hex("#FF9C5A"), Color.Hex("#F283CF"), Color.Hex("#74A6FF")];

    // The daily check-in
    public int SevenDayId { get; set; }
    public int SevenDayIsGet { get; set; }
    public string LastSevenDayTime { get; set; } = "";
    public bool SevenDayIsOpened { get; set; }

    // The lucky wheel: turns used today, the day they belong to, and when a video gives the next one
    public int LuckySpinIsGet { get; set; }
    public string LastLuckySpin { get; set; } = "";
    public DateTime LuckySpinNextTime_AD { get; set; } = DateTime.MinValue;

    public string LastDailyTask { get; set; } = "";

    // The program and the machine, as records of play name them
    public string BundleVersion { get; set; } = "";
    public string DeviceId { get; set; } = "";
    public string DeviceName { get; set; } = "";
    public string System { get; set; } = "";
    public string Cpu { get; set; } = "";

    // Automatic play of a range of levels, for testers
    public bool selfrunlevel { get; set; }
    public bool AutoRunLevelTestPass { get; set; }
    public bool AutoRunLevel { get; set; }
    public int LevelStart { get; set; } = 1;
    public int LevelEnd { get; set; } = 10;
    public int LevelLoop { get; set; } = 1;
    public int LevelFail { get; set; } = 1;
    public int LevelLoopCur { get; set; }
    public int LevelFailCur { get; set; }
}
