using System.Numerics;
using VoZurovaRevevo;
using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

public class PraiseTests
{
    static MessageFeedback Praise => MessageFeedback.current!;

    [Theory]
    [InlineData(new[] { 1, 2 }, "ComboHail1Sound")]
    [InlineData(new[] { 6 }, "ComboHail5Sound")]
    [InlineData(new[] { 9 }, "ComboHail0Sound")]
    public void TheNewestPraiseIsShownWhenTheBoardRests(int[] grades, string sound)
    {
        using var play = new Play(HeaderBoards.Full);
        var heard = new List<object?>();
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_AUDIO_PLAY_BY_KEY_SOLO, (_, key) => heard.Add(key));
        using (Turn.Hold("test", Holding.Rest))
        {
            foreach (var grade in grades)
                Praise.ShowMessage(grade);
            play.World.Run(0.5);
            Assert.False(Praise.messageObject.Active);
        }

        play.World.Run(1);
        Assert.True(Praise.messageObject.IsActive);
        Assert.Equal([sound], heard);
        Assert.InRange(Praise.messageObject.Position.Y, play.Level.Rows - 0.5f, play.Level.Rows + 1);
    }

    [Theory]
    [InlineData(1440)]
    [InlineData(1920)]
    [InlineData(2640)]
    public void ThePraiseLeavesTheScoreInSight(int height)
    {
        using var play = new Play(HeaderBoards.Full, change: _ => World.Current.Drawing.Screen = new Vector2(1080, height));
        Praise.ShowMessage(6);
        play.World.Run(0.8);
        var (word, score) = (Praise.messageObject.GetBelow<Label>()!, Header.current!.TopView.Child("level_track")!.Get<Image>()!);
        var letters = new Vector2(word.TextSize.X, 0.8f * word.FittedSize) / 2;
        var top = new Rect(-letters.X, -letters.Y, letters.X, letters.Y).Placed(word.Object.ToWorld).Top;
        Assert.True(top <= score.Frame.Area.Placed(score.Object.ToWorld).Bottom);
    }

    [Fact]
    public void AnEarlierHideCutsALaterPraiseShortAndAWonLevelGetsNone()
    {
        using var play = new Play(HeaderBoards.Full);
        Praise.ShowMessage(1);
        play.World.Run(1.5);
        Praise.ShowMessage(2);
        play.World.Run(0.6);
        Assert.False(Praise.messageObject.Active);

        play.Loop.GameMode = GameModes.LevelCleared;
        Praise.ShowMessage(3);
        Assert.False(Praise.messageObject.Active);
    }
}
