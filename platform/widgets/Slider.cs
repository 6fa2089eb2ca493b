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
        // The knob stays within the frame, so its middle has less room than the frame is wide.
        var knob = Knob?.Size.X ?? 0;
        Value = (Object.ToLocal(World.Widgets.PointerPlace).X - Frame.Area.Left - knob / 2) / (Frame.Size.X - knob);
    }

    void Show()
    {
        if (Knob is { } knob)
            knob.Hold(new Vector2(Value, Anchor.Center.Y), knob.Size);

        if (Bar is { } bar)
            bar.Fill = Value;
    }
}
