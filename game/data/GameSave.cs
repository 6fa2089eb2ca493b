/// <summary>Loads whether the player has edited the profile.</summary>
public static class GameSave
{
    public const string KEY_IS_MODIFY_PLAYER_INFO = nameof(KEY_IS_MODIFY_PLAYER_INFO);

    public static void Load() => QvGameData.isModifyPlayerInfo = PrefsWrap.GetInt(KEY_IS_MODIFY_PLAYER_INFO) == 1;
}
