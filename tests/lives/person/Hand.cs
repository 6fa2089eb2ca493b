namespace Zintaro.Lives;

/// <summary>The mouse and the back key: all that a player can do to the game.</summary>
sealed class Hand(Computer computer, Diary diary, Story story)
{
    Input Input => computer.World.Input;

    public void Press(Target target)
    {
        diary.Note($"presses {target}");
        story.Economy.Pressed(target);
        Drag(target.Pixel, target.Pixel);
    }

    public void Drag(string deed, Vector2 from, Vector2 to)
    {
        diary.Note(deed);
        Drag(from, to);
    }

    public void Back()
    {
        diary.Note("presses the back key");
        Input.Press(Key.Back);
        Input.Release(Key.Back);
        computer.Step();
    }

    public void Scroll(Target list, int notches)
    {
        diary.Note($"scrolls {list} by {notches}");
        Input.MovePointer(list.Pixel);
        Input.TurnWheel(notches);
        computer.Step();
    }

    public void Type(string text)
    {
        diary.Note($"types {text}");
        Input.Type(text);
        computer.Step();
    }

    /// <summary>Rests for some seconds, or until something is seen.</summary>
    public void Rest(double seconds, Func<bool>? until = null)
    {
        for (var steps = seconds / Clock.StepTime; steps > 0 && until?.Invoke() != true; steps--)
            computer.Step();
    }

    void Drag(Vector2 from, Vector2 to)
    {
        Input.MovePointer(from);
        Input.PressPointer();
        computer.Step();
        Input.MovePointer(to);
        Input.ReleasePointer();
        computer.Step();
    }
}
