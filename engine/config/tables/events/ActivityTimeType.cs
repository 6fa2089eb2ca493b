/// <summary>How a live event works out when it is open.</summary>
public enum ActivityTimeType
{
    always = 0,

    /// <summary>Some days after the player first came, for some hours.</summary>
    timeFromReg = 1,

    /// <summary>From midnight of one weekday, for some hours.</summary>
    week_oneday_duration = 2,

    /// <summary>From one date to another.</summary>
    startEnd = 3,

    /// <summary>For some hours from the player's first look at it.</summary>
    loginStart = 4,

    /// <summary>Begins on any of the listed weekdays, for some hours.</summary>
    week_muldays_duration = 5,

    /// <summary>Runs and pauses by turns.</summary>
    loop = 6,

    /// <summary>Returns every so many levels.</summary>
    levelInterval = 7,

    maxLevelComplete = 8,

    /// <summary>From the first of the listed weekdays to the end of the last.</summary>
    weekdays = 9,

    /// <summary>Follows the weekday groups of the jewel collection.</summary>
    week_twice_muldays_duration = 10,

    /// <summary>Returns at levels that the event's own table lists.</summary>
    open_in_some_level = 11,
}
