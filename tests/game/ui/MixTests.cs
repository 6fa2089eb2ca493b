namespace Zintaro.Tests;

/// <summary>Holds what a player hears in some minutes of play to the loudness of a game.</summary>
public sealed class MixTests
{
    const double Norm = -23, Margin = 2, HighestPeak = -1;

    /// <summary>Seconds in which a player looks for a move.</summary>
    const double Thought = 2.5;

    readonly SoundTape _tape = new();

    [Fact]
    public void Some_minutes_of_play_are_as_loud_as_a_game_should_be()
    {
        using (var newcomer = Begin(level: 0))
        {
            newcomer.Enter(1);
            newcomer.Win();
            newcomer.Press("IDS_LEVELEND_CONTINUE");
            newcomer.Arrive();
            newcomer.World.Run(10);
        }

        using (var loser = Begin(level: 40))
        {
            loser.Enter(40);
            PlayOn(loser, moves: 8);
            loser.Lose();
        }

        using (var late = Begin(level: 300))
        {
            late.Enter(300);
            PlayOn(late, moves: 15);
        }

        var (effects, music, all) = (LoudnessMeter.Whole(_tape.Effects), LoudnessMeter.Whole(_tape.Music), LoudnessMeter.Whole(_tape.All));
        var figures = $"{all:0.0} LUFS, effects {effects:0.0}, music {music:0.0}, peak {LoudnessMeter.TruePeak(_tape.All):0.0} dB, {_tape.All[0].Length / 44100} s";
        TestContext.Current.SendDiagnosticMessage(figures);
        Assert.True(Math.Abs(all - Norm) <= Margin && effects - music is >= 5 and <= 8 && LoudnessMeter.TruePeak(_tape.All) < HighestPeak, figures);
    }

    static void PlayOn(Launch game, int moves)
    {
        for (var i = 0; i < moves && Journey.MayMove && !GameManagerSplit.current!.IsLevelCompleted(); i++)
        {
            game.World.Run(Thought);
            game.Move();
            game.World.RunUntil(static () => Journey.MayMove || GameManagerSplit.current!.Result is not null, atMost: 60);
        }
    }

    Launch Begin(int level)
    {
        var game = new Launch(level);
        new SceneObject(nameof(SoundRecorder)) { Survives = true }.Add<SoundRecorder>(recorder => recorder.Tape = _tape);
        return game;
    }
}
