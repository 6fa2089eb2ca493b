using System.Runtime.CompilerServices;
using Zintaro.Qa;
using static VoZurovaRevevo.Triple.EleMoveParams;

/// <content>The testers' page that tunes how pieces fall.</content>
public sealed partial class UISettingsPopup
{
    FallRow[] FallRows => field ??=
    [
        new(new("DropGravityAddText", "Gravity added"), OnClick_SetGravityAdd, "gravity_add", Getgravity_add, Setgravity_add),
        new(new("DropgravityRegionText", "Gravity region"), OnClick_SetGravityRegion, "gravity_region",
            Getgravity_region, Setgravity_region),
        new(new("GravityAddNumMultipleText", "Gravity decay"), OnClick_SetGravityAddNumMultiple, "gravity_decay",
            Getgravity_decay, Setgravity_decay),
        new(new("BounceHeightText", "Bounce height"), OnClick_SetBounceHeight, "bounce_height", Getbounce_height, Setbounce_height),
        new(new("GravityMiddleRegionText", "Bounce time"), OnClick_SetBounceTime, "bounce_time", Getbounce_time, Setbounce_time),
        new(new("DropStopTimeText", "Stop time"), OnClick_SetDropStopTime, "drop_stop_time", Getdrop_stop_time, Setdrop_stop_time),
        new(new("DropSpeedText", "First speed"), OnClick_SetDropSpeed, "drop_speed", static () => Getdrop_speed().Y, Setdrop_speed),
        new(new("DropGravityText", "Gravity"), OnClick_SetDropGravity, "drop_gravity", Getdrop_gravity, Setdrop_gravity),
        new(new("DropSpeedMaxText", "Top speed"), OnClick_SetDropSpeedMax, null, Getdrop_speed_max, Setdrop_speed_max),
    ];

    public void OnClick_SetGravityAdd() => Tune();

    public void OnClick_SetGravityRegion() => Tune();

    public void OnClick_SetGravityAddNumMultiple() => Tune();

    public void OnClick_SetBounceHeight() => Tune();

    public void OnClick_SetBounceTime() => Tune();

    public void OnClick_SetDropStopTime() => Tune();

    public void OnClick_SetDropSpeed() => Tune();

    public void OnClick_SetDropGravity() => Tune();

    public void OnClick_SetDropSpeedMax() => Tune();

    /// <summary>Applies the row whose handler calls it.</summary>
    void Tune([CallerMemberName] string handler = "") => FallRows.Single(row => row.Handler.Method.Name == handler).Apply();

    void LoadFall()
    {
        foreach (var row in FallRows)
        {
            if (row.Key is not null && PrefsWrap.GetFloat(row.Key, row.Read()) is var stored && float.IsFinite(stored))
                row.Write(stored);
            row.Field.Show(row.Read());
        }
    }

    void DrawFall(IDebugGui gui)
    {
        gui.Heading("How pieces fall");
        foreach (var row in FallRows)
            FieldWithButton(gui, row.Field, $"Set##{row.Handler.Method.Name}", row.Handler);
    }

    /// <param name="Key">Where the value is stored; null for one that lasts until the program ends.</param>
    sealed record FallRow(QaField Field, Action Handler, string? Key, Func<float> Read, Action<float> Write)
    {
        public void Apply()
        {
            if (Field.Real() is not { } value)
                return;
            Write(value);
            if (Key is not null)
                PrefsWrap.SetFloat(Key, value);
        }
    }
}
