using static FireBaseABVersion;

/// <content>The testers' page that overrides the remote A/B values.</content>
public sealed partial class UISettingsPopup
{
    VariantRow[] VariantRows => field ??=
    [
        new("m_ABtestToggle1", "Character", CHARACTER, IsNotZero),
        new("m_ABtestToggle2", "Background", BACKGROUND, IsNotZero, Count: 3),
        new("m_ABtestToggle3", "Daily tasks", DAILY_TASK, IsOne, static k => Player.dailyTaskABValue = k),
        new("m_ABtestToggle4", "Jewel pictures", JEWEL_PICTURE),
        new("m_ABtestToggle6", "Levels", LEVEL),
        new("m_ABtestJewel3DModleToggle", "3D jewels", JEWEL_3D_MODEL, IsNotZero,
            static _ => Player.Jewel3DModle_ABValue = GetABValue(JEWEL_3D_MODEL)),
        new("m_ABtestPlaySoundToggle", "Sounds", PLAY_SOUND, IsNotZero, static _ => ChangeSounds()),
        new("m_ABtestJewelMoveToggle6", "Falling", JEWEL_MOVE, IsOne, static k => Engine.Instance.engineConfig.SetJewelMoveConfig(k == 0)),
        new("m_ABtestBGMToggle", "Music", BGM, IsOne),
        new("m_ABtestVideoForItemToggle", "Video for an item", VIDEOAD_FOR_ITEM, IsOne, static k => Player.videoAdForItem = k),
        new("prludPropToggle", "Start items", PRELUDE_PROP, IsNotZero),
    ];

    static Dictionary<string, int> AbOverrides => TripleGameData.Instance.ABTEST_DEBUG_REMOTEVALUE;

    static bool IsNotZero(int value) => value != 0;

    static bool IsOne(int value) => value == 1;

    static void ChangeSounds()
    {
        Player.PlaySound_ABValue = GetABValue(PLAY_SOUND);
        EventSystem.Instance.PushEvent(EventNames.EVENT_AUDIO_RESOURCE_CHANGEABVALUE, Player.PlaySound_ABValue);
    }

    /// <summary>What the page shows on entering becomes the override, so that it never shows another variant than is played.</summary>
    void ShowOverrides()
    {
        foreach (var row in VariantRows)
            if (row.ShowsB is { } showsB)
                row.Choose(showsB(AbOverrides[row.Key]) ? 1 : 0);
    }

    void DrawVariants(IDebugGui gui)
    {
        const float first = 150, step = 56;
        foreach (var row in VariantRows)
        {
            gui.Label(row.Label);
            gui.Tip(row.Key);
            for (var k = 0; k < row.Count; k++)
            {
                gui.Beside(first + k * step);
                var isOn = row.Chosen == k;
                if (gui.Toggle($"{(char)('A' + k)}##{row.Control}_{k}", ref isOn))
                    row.Choose(k);
            }
        }
    }

    /// <param name="ShowsB">Whether an override is shown as the second variant; null for a row that begins without a choice.</param>
    sealed record VariantRow(
        string Control, string Label, string Key, Func<int, bool>? ShowsB = null, Action<int>? Then = null, int Count = 2)
    {
        public int? Chosen { get; private set; }

        public void Choose(int k)
        {
            if (Chosen == k)
                return;
            Chosen = AbOverrides[Key] = k;
            Then?.Invoke(k);
        }
    }
}
