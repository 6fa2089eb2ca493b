namespace VoZurovaRevevo.Triple;

/// <content>The keys of the player's stored values. Whoever renames one loses what players have under it.</content>
public sealed partial class Configure
{
    // Save files
    public const string game_data = "cookie.dat";
    public const string game_data_new = "gameinfo.dat";

    // Player data
    public const string user_id = "user_id";
    public const string first_pay = "first_pay";
    public const string remove_ad = "remove_ad";
    public const string first_loading = "first_loading";
    public const string fb_first_loading = "fb_first_loading";
    public const string opened_level = "opened_level";
    public const string completed_level = "completed_level";
    public const string level_statistics = "level_statistics";
    public const string levelaward_statistics = "levelaward_statistics";
    public const string player_coin = "player_coin";
    public const string single_breaker = "single_breaker";
    public const string row_breaker = "row_breaker";
    public const string column_breaker = "column_breaker";
    public const string rainbow_breaker = "rainbow_breaker";
    public const string oven_breaker = "oven_breaker";
    public const string five_moves = "five_moves";
    public const string begin_five_moves = "begin_five_moves";
    public const string begin_bomb_breaker = "begin_bomb_breaker";
    public const string begin_rainbow = "begin_rainbow";
    public const string collect01 = "collect01";
    public const string start_award_id = "start_award_id";
    public const string activity_ids = "activity_ids";
    public const string hardlevel_data = "hardlevel_data";
    public const string register_date_time = "string_register_date_time";
    public const string is_first_login = "is_first_login";
    public const string file_version = "file_version";
    public const string game_info = "game_info";
    public const string FIRST_LOGIN_VERSIONCODE = "first_login_versioncode";
    public const string ADFORITEM_FLAG_HITONE = "adforitem_flag_hitone";
    public const string ADFORITEM_FLAG_HICROSS = "adforitem_flag_hitcross";
    public const string ADFORITEM_FLAG_GLOVE = "adforitem_flag_glove";
    public const string ADFORITEM_FLAG_RESET = "adforitem_flag_reset";
    public const string MAX_LEVEL_KEY = "max_level_key";

    // Lives and timers
    public const string stringLife = "string_life";
    public const string stringTimer = "string_timer";
    public const string exit_date_time = "string_exit_date_time";
    public const string stringTimerInfinite = "string_timerInfinite";
    public const string exit_date_timeInfinite = "string_exit_date_timeInfinite";
    public const string infinite_lives_zone = "infinite_lives_zone";
    public const string goldlife_key = "goldlife";
    public const string goldlife_timer_key = "goldlife_timer";
    public const string goldlife_exit_date_time_key = "goldlife_exit_date_time";

    // Failure counters and first entries
    public const string string_OneLevelFailId = "string_OneLevelFailId";
    public const string string_OneLevelFailCur = "string_OneLevelFailCur";
    public const string string_MaxLevelFailId = "string_MaxLevelFailId";
    public const string string_MaxLevelFailCur = "string_MaxLevelFailCur";
    public const string string_MaxLevelDecayCount = "string_MaxLevelDecayCount";
    public const string string_level_first_in = "string_level_first_in";
    public const string string_looplevelloop1_first_in = "looplevelloop1_first_in";
    public const string string_looplevelloopn_first_in = "looplevelloopn_first_in";

    // Live events and daily features
    public const string activity_start_time = "string_activity_start_time_{0}";
    public const string activity_last_play_time = "string_activity_last_play_time_{0}";
    public const string level_gifts_taken = "level_gifts_taken";
    public const string string_challengeawardid = "string_challengeawardid";
    public const string string_seven_day_num = "string_seven_day_num";
    public const string string_seven_day_isget = "string_seven_day_isget";
    public const string string_seven_day_date = "string_seven_day_date";
    public const string string_sign30_cur_day = "string_sign30_cur_day";
    public const string string_sign30_gift_get_state = "string_sign30_gift_get_state";
    public const string string_lucky_spin_isget = "string_lucky_spin_isget";
    public const string string_lucky_spin_date = "string_lucky_spin_date";
    public const string string_lucky_spin_next_time_AD = "string_lucky_next_time_AD";
    public const string string_last_date_dailytask = "string_last_date_dailytask";
    public const string string_another_day_date = "string_another_day_date";
    public const string string_video_level_day_date = "string_video_level_day_date";
    public const string string_video_times_level = "string_video_times_level";
    public const string string_buy_gift_id = "string_buy_gift_id";
    public const string SHOW_UPGRADE_TIPS_KEY = "show_upgrade_tips";
    public const string LAST_APP_VERSION_KEY = "last_app_version";

    // Settings and QA switches
    public const string string_frameratemode = "string_frameratemode";
    public const string string_frame_custom = "string_frame_custom";
    public const string string_powersavingmode = "string_powersavingmode";
    public const string string_selfrunlevel = "string_selfrunlevel";
    public const string string_drop_continuity = "string_drop_continuity";
    public const string string_debugtool = "string_debugtool";
    public const string string_repeatlevel = "string_repeatlevel";
    public const string string_show_decinfo = "string_show_decinfo";
    public const string string_show_fuuuinfo = "sys_gm_show_fuuuinfo";
    public const string hate_game = "hate_game_1";
    public const string is_pingfen_ok = "is_pingfen_ok";

    // Nothing is stored under these any more; they must not get a second meaning
    public const string user_name = "user_name";
    public const string level_star = "level_star";
    public const string level_score = "level_score";
    public const string level_number = "level_number";
    public const string string_game_parameters = "string_game_parameters";
    public const string oneday_login = "oneday_login";
    public const string string_item_list = "string_item_list";
    public const string string_hardlevel_first_in = "string_hardlevel_first_in";
    public const string ADS_IVIDEO_KEY = "string_ads_ivideo";
}
