namespace Zintaro.Bench;

/// <summary>The budgets of a step, a level and a frame on boards of 9 x 9 full of obstacles, beside a plain one. It measures processor time.</summary>
static class CrowdedBoards
{
    const int Measured = 40, Drawn = 12;

    /// <summary>Crates of most kinds, both snakes, a jar, tortoises, mines, bags, covers, soil and ropes.</summary>
    const string Standing = """
        . . . . . . . . .
        . . . . . . . . .
        . M . . . . . Q .
        . . . . . . . . .
        T . . . . . . . T
        C K . . . . . H B
        S S . . J . . + +
        S S . . . . . O +
        N + C K G + + C K

        topJewel:
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . ~ . . . ~ . .
        . . . . . . . . .
        . . # # . # # . .
        . . . . . . . . .

        ropeVertical:
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        R . . . . . . R .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .

        legend:
        C 143
        K 191
        H 114
        B 158
        O 115
        J 240
        T 260
        M 285
        Q 288
        N 304
        G 2000 GSD=3 GSL=2
        S 282
        R 502
        ~ 145
        # 153
        """;

    /// <summary>Lawn, sewage and ice all over, with a belt and a boss.</summary>
    const string Active = """
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .

        bottomJewel:
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        S S S S S S S S S
        S S S S S S S S S
        S S S S S S S S S
        I I I I I I I I I
        I I I I I I I I I
        I I I I I I I I I

        underground:
        L L L L L L L L L
        L L L L L L L L L
        L L L L L L L L L
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .

        cover:
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . B . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .

        conveyor:
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        > > > > > > > > >
        . . . . . . . . .
        . . . . . . . . .

        legend:
        I 109
        S 1770
        L 202
        B 310
        """;

    /// <summary>Two fish tanks, a gun, fires, a torch with its switch, and a puzzle.</summary>
    const string Large = """
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        . . . . . . . . .
        G . . F . F . S O
        + + + . . . + + +
        + + + 1 2 . + + +
        T + + 3 4 . T + +

        legend:
        T 295
        G 275 RG_T=5 RG_D=2
        F 148
        S 192 v1=1
        O 193 v1=1
        1 400 v1=1
        2 401 v1=1
        3 402 v1=1
        4 403 v1=1
        """;

    public static void Print()
    {
        Print("plain", BoardText.Draw(9, 9, static (_, _) => '.'));
        Print("standing obstacles", Standing);
        Print("ground, belt and boss", Active);
        Print("tanks, gun, fire and puzzle", Large);
    }

    static void Print(string name, string board)
    {
        var (cost, unmeasured) = (PlayCost.OfBoard(board), Measured);
        WarmUp.Run(() => cost.Play(unmeasured++));
        var (step, rate) = cost.Time(Measured);
        var calls = cost.DrawCalls(Drawn);
        Console.WriteLine($"{name}: {rate:0.0} levels a second, {step:0.0} µs a step; "
            + $"{cost.BytesWhileStill(hints: false)} bytes in ten still seconds, {cost.BytesWhileStill(hints: true)} with hints; "
            + $"{calls[calls.Count / 2]} draw calls in the median, {calls[^1]} at most");
    }
}
