/// <summary>Something that a routine of the map lets end before it goes on: a window, or a flag.</summary>
/// <param name="Name">Completes "waits for".</param>
public sealed record MapWait(string Name, Func<MapScene, bool> Holds)
{
    public static readonly MapWait Loading = new("the loading screen", static _ => TripleEngineData.instance.WaitLoading());
    public static readonly MapWait AnyWindow = new("an open window", static _ => !PopupManager.Instance.NothingIsShowing());
    public static readonly MapWait OtherWindow = new("the player's own window", static map =>
        (AnyWindow.Holds(map) || Rewards.IsShowing || ActivityAward.Instance.Unseen.Count > 0) && !map.IsOpen(MapWindow.Level));
    public static readonly MapWait AutoWindow = new("an automatic window", static map => map.HasAutoWindow);
    public static readonly MapWait Stars = LevelStarsEffectControl.LargeName, StarsToCounter = LevelStarsEffectControl.SmallName;
    public static readonly MapWait Chest = new("a chest", static _ => AwardChestControl.isOpen);
    public static readonly MapWait Reward = new("a reward", static _ => Rewards.IsShowing);
    public static readonly MapWait Counters = new("coins or lives on their way", static map => map.AreCountersWaiting);
    public static readonly MapWait Flights = new("awards on their way", static map => map.AreAwardsFlying);
    public static readonly MapWait Mission = new("a collection mission", static map => map.beingProcessMission);
    public static readonly MapWait Tasks = new("the daily tasks", static map => map.IsShowingTasks);
    public static readonly MapWait UpdateTip = new("the news of an update", static map => map.updateTipDlgWasOpened);
    public static readonly MapWait UpdateAward = new("the gift of an update", static map => map.updateAwardDlgWasOpend);
    public static readonly MapWait GoldenPig = new("the piggy bank", static map => map.goldenPigDlgIsOpen);
    public static readonly MapWait SuperTreasure = new("the super treasure", static map => map.superTreasureIsOpen);
    public static readonly MapWait TurtleContest = new("the turtle race", static map => map.turtleContestIsOpen);

    public static implicit operator MapWait(MapWindow window) => window.Name;

    /// <summary>Holds while an active object has this name.</summary>
    public static implicit operator MapWait(string name) => new(name, map => map.World.Scenes.Find(name) is not null);
}
