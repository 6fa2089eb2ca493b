namespace Zintaro.Gallery;

/// <summary>Every window and scene that a player can meet, in the order in which they come to know them.</summary>
/// <remarks><c>gallery album</c> pictures them, and <c>tests/game/album/</c> reads their texts and presses their buttons. A new window belongs here.</remarks>
static class Album
{
    public static IReadOnlyList<Shot> Shots { get; } =
    [
        // The start and the map
        new("start", 0.5), new("start-menu-page", 6), new("transition", 1.7), new("chapter --level 7"), new("chapter --level 36"),
        new("chapter --level 50"), new("chapter --level 70"), new("chapter --level 90"), new("chapter --level 110"),
        new("chapter --level 130"), new("chapter --level 159"), new("map-icons"), new("map-banner"), new("map-bars-late"),
        new("map-late", 1), new("map-late --open left", 1.5), new("map-late --open right", 1.5), new("map-gains", 1.3), new("map-gains", 5),
        new("map-missions", 1.6), new("map-tasks", 1.5), new("map-hard-levels", 1), new("lives-infinite"), new("arrival --level 20", 3),

        // Before a level
        new("chapter-prelevel", 3), .. OnMap("prelevel-first", "prelevel-streak"), .. OnMap(1, "prelevel-events"),
        .. OnMap("prelevel-hard", "prelevel-loop", "prelevel-tower", ObjectivesNewControl.DifficultyKey), .. OnMap(1, "prelevel-award"),
        new("lesson --level 24", 9),

        // In a level
        new("lesson --level 1", 6), new("lesson --level 9", 6), new("lesson --level 41", 6), new("start-items", 3.5),
        new("start-items", 4.5), new("start-items-a", 3.5), new("header-in-play", 6), .. Levels(12, 33, 55, 75, 95, 115, 135, 155, 462, 1310),
        new("header-hard", 6), new("header-loop", 6), new("header-tower", 6), new("header-timer", 6), new("header-boss", 6),
        new("header-last-moves", 4.8), new("header-praise", 4.6), new("level-banner", 6), new("booster-hammer --level 12", 4.8),
        new("booster-cross --level 12", 4.8), new("booster-glove --level 12", 4.8), new("booster-locked", 4.8),
        new("bonus", 3), new("bonus", 6.5), new("shop-in-level", 7),

        // Its end
        .. At(6, "pause", "quit", "quit-first", "quit-streak", "quit-loop", "offer", "offer-video", "offer-streak", "offer-free", "offer-booster"),
        .. At(9, "won", "won-again", "won-chest", "won-loop", "won-hard"), .. At(7, "lost", "lost-streak", "lost-loop", "lost-hard", "lost-jump"),
        .. At(5, "ad-offer", "ad-prop", "ad-prop-no-video"), .. OnMap("ad-video", "ad-interstitial"),

        // Rewards and shops
        .. OnMap(3, "reward", "reward-one", "reward-eight", "reward-double", "reward-level", "reward-hard", "chest", "chest-open"),
        .. OnMap(2.5, "chest-purple", "event-chest"), new("event-chest-opened", 3, OnMap: true),
        .. OnMap(3, $"reward-one --key {GiftControl.CoinGift}", $"chest-open --key {AwardChestControl.ItemChest}", $"chest --key {AwardChestControl.RaceChest}"),
        new("check-in-1", 1), new("check-in-preview", 1), new("check-in-taken"),
        new("free-gift"), new("free-gift-waiting"), new("free-gift-no-video"), .. OnMap(Fuli_3Control.Window),
        .. OnMap(1.6, "reward-notice"),
        .. OnMap("shop", "shop-all", "shop-all --scroll 1500", "shop-all --scroll 3000", "shop-events", "shop-booster", "shop-discount"),
        .. OnMap("shop-season", "shop-festival", "store", "store-festival", "store-discount", "store-off"), new("life-shop"), new("life-shop-full"), new("life-shop-infinite"),

        // Live events
        new("tasks"), new("tasks-under-way", 1), new("tasks-no-video"), new("tasks-complete"),
        new("pig"), new("pig-for-sale"), new("pig-full"), new("pig-help"), new("pig-fill", 1, OnMap: true),
        new("wheel"), new("wheel-preview"), new("wheel-pause"), new("wheel-coins", 7), new("wheel-extra"), new("wheel-done"),
        new("treasure"), new("treasure-videos"), new("treasure-pack"), new("treasure-complete"),
        new("mission"), new("mission-rockets"), new("mission-complete"), new("mission-tip"), new("mission-text-tip"), new("moons"),
        new("more-stars"), new("more-stars-due"), new("more-stars-none"), new("star-award"), new("star-award-due"),
        .. OnMap(StarAwardResultControl.Window, "hard-box", "hard-box-complete", "hard-list"),
        .. OnMap("pass", "pass --pass 2", "pass-bought --pass 3", "pass-complete --pass 4", "pass-ended", "pass-tip", "pass-help"),
        .. Enumerable.Range(100, 10).SelectMany(static festival => OnMap($"pass-festival --pass {festival}", $"pass-help --pass {festival}")),
        new("tower"), new("tower-awards"), new("tower-help"), new("tower-no-lives"), new("tower-chest", 5), new("tower-next-floor", 3),
        new("tower-top"),
        .. At(6, "tower-offer", "tower-offer-video", "tower-offer-targets", "tower-quit", "tower-quit-awards"),
        new("snail-start"), new("snail-chests"), new("snail-top"), .. OnMap(SnailRacingControl.HelpWindow),
        new("turtle-rules"), new("turtle-race", 4), new("turtle-won", 4), new("turtle-lost", 4),
        .. OnMap("ranking-stars", "ranking-crowns", "ranking-group", "ranking-empty", "ranking-nobody", "ranking-not-open"),

        // Settings and notices
        new("settings"), new("settings-tip"), new("settings-all"), .. OnMap(LanguageControl.Window, "profile", "profile-frames", "profile-tip", Configure.Out),
        .. OnMap("message", "accounts", "accounts-warning", SignInWindows.Success, SignInWindows.Failure, VersionUpdateTips.Window),
        .. OnMap(LoadingBgControl.Window, "update-gift", "rating-chosen", "feedback-ticked", pingjia_2Control.ThanksWindow, "rating-store"),
    ];

    static IEnumerable<Shot> At(double seconds, params string[] scenes) => scenes.Select(scene => new Shot(scene, seconds));

    static IEnumerable<Shot> OnMap(params string[] scenes) => scenes.Select(static scene => new Shot(scene, OnMap: true));

    static IEnumerable<Shot> OnMap(double seconds, params string[] scenes) => OnMap(scenes).Select(shot => shot with { After = seconds });

    static IEnumerable<Shot> Levels(params int[] levels) => levels.Select(static level => new Shot($"in-level --level {level}", 10));
}
