using System.Text.Json;

namespace Zintaro.Tests;

/// <summary>Works the real editor with the real mouse. It waits for what the editor says that it shows, never for a time.</summary>
sealed class EditorSeat(VirtualScreen screen)
{
    const int WheelUp = 4, WheelDown = 5;

    Dictionary<string, string> _sight = [];
    string _window = "";

    /// <summary>A fact such as "level" or "unsaved", or the place of a control or a cell; null when there is none.</summary>
    public string? this[string name] => _sight.GetValueOrDefault(name) ?? _sight.LastOrDefault(seen => Means(name, seen.Key)).Value;

    public void Until(Func<bool> holds)
    {
        while (!holds())
            _sight = JsonSerializer.Deserialize<Dictionary<string, string>>(screen.Hear("sees: "))!;
    }

    public void Until(string fact, string value) => Until(() => this[fact] == value);

    /// <summary>Waits for a control or a cell, and clicks it.</summary>
    public void Click(string name, int button = 1)
    {
        MoveTo(name);
        screen.Do($"click {button}");
    }

    /// <summary>Both ends are those of one look: a later one may name another pair.</summary>
    public void Drag(string from, string to)
    {
        Until(() => this[from] is not null);
        var end = this[to];
        MoveTo(from);
        screen.Do($"mousedown 1 mousemove --window {_window} {end} mouseup 1");
    }

    /// <summary>Keeps the left button down on a control until something is so.</summary>
    public void Hold(string name, Func<bool> until)
    {
        MoveTo(name);
        screen.Do("mousedown 1");
        Until(until);
        screen.Do("mouseup 1");
    }

    /// <summary>Turns the wheel over a control; downward for negative notches.</summary>
    public void Turn(string name, int notches)
    {
        MoveTo(name);
        screen.Do($"click --repeat {Math.Abs(notches)} {(notches > 0 ? WheelUp : WheelDown)}");
    }

    /// <summary>Notch by notch, so that nothing still moves afterwards.</summary>
    public void ScrollDown(string name, int notches)
    {
        for (var i = 0; i < notches; i++)
        {
            var before = this[name];
            Turn(name, -1);
            Until(() => this[name] != before);
        }
    }

    /// <summary>Clicks the way through the palette to an element, whose id comes last.</summary>
    public void Take(params string[] way)
    {
        foreach (var control in way)
            Click(control);
        Until("brush", way[^1]);
    }

    /// <summary>Waits until the level's text has changed, and gives it.</summary>
    public string? Edit(Action edit)
    {
        var before = this["text"];
        edit();
        Until(() => this["text"] != before);
        return this["text"];
    }

    public void Type(string field, string text)
    {
        Click(field);
        screen.Do($"type {text}");
    }

    /// <summary>A label is meant by either side of "##", and by its Chinese or its English half.</summary>
    static bool Means(string name, string label) => label.Split(["##", IDebugGui.Between], StringSplitOptions.None).Contains(name);

    void MoveTo(string name)
    {
        Until(() => this[name] is not null);
        _window = _window.Length > 0 ? _window : screen.Do("search --name Zintaro").Split('\n')[0];
        var place = this[name]!;
        screen.Do($"mousemove --window {_window} {place}");
        Until("pointer", place);
    }
}
