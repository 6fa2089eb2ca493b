namespace VoZurovaRevevo.Client;

/// <summary>The player's name, face and frame.</summary>
public sealed class Qv_PlayerInfo
{
    public const string PLAYER_NAME_KEY = "PlayerInfoName";
    public const string PLAYER_HEADICON_KEY = "PlayerInfoHeadIcon";
    public const string PLAYER_HEADFRAME_KEY = "PlayerInfoHeadFrame";

    /// <summary>The name of whoever has chosen none.</summary>
    public const string FirstName = "Anna";

    const int Unchanged = -1;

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

    /// <summary>Stores what is not -1 or empty. The server hears of it when the caller raises "EVENT_C2S_UPDATE_PLAYERINFO".</summary>
    public void Set(int icon, int frame, string? name)
    {
        if (!string.IsNullOrEmpty(name))
            PrefsWrap.SetString(PLAYER_NAME_KEY, nickName = name);
        if (icon != Unchanged)
            PrefsWrap.SetInt(PLAYER_HEADICON_KEY, headIconID = icon);
        if (frame != Unchanged)
            PrefsWrap.SetInt(PLAYER_HEADFRAME_KEY, headFrameID = frame);
        PrefsWrap.Save();
    }
}
