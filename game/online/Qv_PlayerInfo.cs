/// <summary>The player's name, face and frame.</summary>
public sealed class Qv_PlayerInfo
{
    public const string PLAYER_NAME_KEY = "PlayerInfoName";
    public const string PLAYER_HEADICON_KEY = "PlayerInfoHeadIcon";
    public const string PLAYER_HEADFRAME_KEY = "PlayerInfoHeadFrame";

    const string FirstName = "Anna";

    public Qv_PlayerInfo() => Init();

    public string nickName { get; private set; } = FirstName;
    public int headIconID { get; private set; }
    public int headFrameID { get; private set; }

    public void Init()
    {
        nickName = PrefsWrap.GetString(PLAYER_NAME_KEY, FirstName);
        headIconID = PrefsWrap.GetInt(PLAYER_HEADICON_KEY, (int)GameEnum.propsType.headIcon1);
        headFrameID = PrefsWrap.GetInt(PLAYER_HEADFRAME_KEY, (int)GameEnum.propsType.headFrame1);
    }
}
