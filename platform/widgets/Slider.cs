using System.Numerics;

namespace Zintaro.Platform;

/// <summary>Lets the player pull a knob along its frame to choose a value from 0 to 1.</summary>
public sealed class Slider : Touchable
{
    public event Action<float>? Changed;

    /// <summary>What moves with the value; a child of the slider.</summary>
    public Frame? Knob
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>What fills up with the value.</summary>
    public Image? Bar
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (field == value)
                return;
            field = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    protected internal override bool CanBePulled => true;

    protected internal override void OnPressed() => OnPulled();

    protected internal override void OnPulled()
    {
        var room = Room;
        Value = (Object.ToLocal(World.Widgets.PointerPlace).X - Frame.Area.Left - room) / (Frame.Size.X - 2 * room);
    }

    /// <summary>Half of the knob: so much of both ends the knob's middle never reaches.</summary>
    float Room => Knob is { } knob ? knob.Size.X / 2 : 0;

    void Show()
    {
        if (Knob is { } knob)
        {
            knob.AnchorLow = knob.AnchorHigh = new Vector2(Value, Anchor.Center.Y);
            knob.Offset = new Vector2((1 - 2 * Value) * Room, 0);
        }

        if (Bar is { } bar)
            bar.Fill = Value;
    }
}
