using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

public class PayloadTests
{
    const string Board = "rgb\nbrg\nrgy";

    public static TheoryData<string, object?[]> Misfits => new()
    {
        { EventNames.EVENT_HIT_JEWEL, [1] },
        { EventNames.EVENT_HIT_JEWEL, [1, 1f] },
        { EventNames.EVENT_USE_HAMMER, [1, 1, 1] },
        { EventNames.EVENT_HEADERMOVE_SETMOVE, ["5"] },
        { EventNames.EVENT_GAMEMANAGER_SETGAMEMODE, [] },
        { EventNames.EVENT_GAMEMANAGER_ONHIT, [null, 1, 1, true, powerUpType.NONE, "effect"] },
        { EventNames.EVENT_GAMEMANAGER_ONHIT, [null, 1, 1, true, powerUpType.NONE, null] },
        { EventNames.EVENT_SET_MAP_BLOCK, ["block", 1, 1] },
        { EventNames.EVENT_AUDIO_PLAY_BY_KEY, [7] },
    };

    [Theory]
    [MemberData(nameof(Misfits), DisableDiscoveryEnumeration = true)]
    public void A_wrong_payload_is_ignored_and_the_error_names_its_raiser(string name, object?[] values)
    {
        using var play = new Play(Board, moves: 9);
        Errors.Expect($"{name} is raised with");
        Errors.Expect($"{name} is ignored");
        var before = play.Board;

        EventSystem.Instance.PushEvent(name, values);
        play.World.Run(1);

        Assert.Contains(nameof(PayloadTests), play.Lines.First(line => line.IsError).Stack);
        Assert.Equal((before, 9, true), (play.Board, QvMapData.Instance.moveCount, play.IsWaiting));
    }

    [Fact]
    public void What_nobody_hears_is_checked_too()
    {
        using var test = new TestWorld();
        Errors.Expect("There is no sound \"butonClick\"");
        Errors.Expect("EVENT_HEADER_SLIDEOUT is raised with Int32, but EventNames says that it carries nothing");

        EventSystem.Instance.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY, "butonClick");
        EventSystem.Instance.PushDelayEvent(EventNames.EVENT_HEADER_SLIDEOUT, 1);
    }
}
