namespace Zintaro.Platform;

/// <summary>Shows a text in its frame: it breaks into lines and shrinks until it fits. In a frame without size it takes the room it needs.</summary>
public partial class Label : Widget
{
    readonly TextLayout _layout = new();
    Vector2 _fittedTo;
    int _facesVersion = -1;
    bool _isFitted;

    public virtual string Text
    {
        get;
        set => Change(ref field, value ?? "");
    } = "";

    /// <summary>The height of the letters, from the deepest to the highest, in units of the canvas.</summary>
    public float Size
    {
        get;
        set => Change(ref field, value);
    } = 44;

    /// <summary>How the letters are painted.</summary>
    public Lettering Lettering
    {
        get;
        set => Change(ref field, value);
    } = new();

    /// <summary>Where the text lies in its frame.</summary>
    public Vector2 Align
    {
        get;
        set => Change(ref field, value);
    } = Anchor.Center;

    /// <summary>Whether a long text goes on in further lines.</summary>
    public bool Wraps
    {
        get;
        set => Change(ref field, value);
    } = true;

    /// <summary>The smallest part of <see cref="Size"/> that a text shrinks to; 1 keeps the size.</summary>
    public float ShrinksTo
    {
        get;
        set => Change(ref field, value);
    } = 0.4f;

    /// <summary>Whether the frame takes the size of the text, instead of the text that of the frame.</summary>
    public bool Hugs
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The longest line of a text that its frame hugs. One that does not wrap shrinks there.</summary>
    public float LongestLine
    {
        get;
        set => Change(ref field, value);
    } = float.PositiveInfinity;

    /// <summary>The size at which the text fits.</summary>
    public float FittedSize
    {
        get
        {
            Fit();
            return field;
        }
        private set;
    }

    /// <summary>The lines that the text takes.</summary>
    public int LineCount
    {
        get
        {
            Fit();
            return _layout.Lines.Length;
        }
    }

    /// <summary>Whether a word is too long for a line, and goes on in the next.</summary>
    public bool TearsWord
    {
        get
        {
            Fit();
            return _layout.TearsWord;
        }
    }

    /// <summary>The room that the text takes, in units of the canvas.</summary>
    public Vector2 TextSize
    {
        get
        {
            Fit();
            return new Vector2(_layout.Width, _layout.Height) * FittedSize;
        }
    }

    protected internal override void OnWake()
    {
        base.OnWake();
        if (Hugs)
            Hug();
    }

    /// <summary>How far from the start of a text of one line the character at <paramref name="index"/> begins.</summary>
    internal float Before(int index)
    {
        Fit();
        return _layout.Before(index) * FittedSize;
    }

    /// <summary>The character of a text of one line that begins nearest to a place along it.</summary>
    internal int Nearest(float place)
    {
        Fit();
        return _layout.Nearest(place / FittedSize, Text.Length);
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _isFitted = false;
        if (Hugs && Object is not null)
            Hug();
    }

    void Hug()
    {
        if (!World.Widgets.LaysOut)
            return;
        Read();
        _layout.Break(Wraps ? LongestLine / Size : float.PositiveInfinity);
        Frame.Size = new Vector2(MathF.Min(_layout.Width * Size, LongestLine), _layout.Height * Size);
    }

    /// <summary>Lays the text out, if anything has changed since the last time.</summary>
    void Fit()
    {
        var box = Frame.Size;
        var faces = World.Get<Typefaces>();
        if (_isFitted && box == _fittedTo && faces.Version == _facesVersion)
            return;

        _isFitted = true;
        _fittedTo = box;
        _facesVersion = faces.Version;
        _quadsScale = 0;
        Read();
        FittedSize = Size;
        if (box.X <= 0)
            return;

        FittedSize = _layout.Fit(box, Size, Size * ShrinksTo, Wraps);
        _layout.Balance();
    }

    void Read() => _layout.Read(Text, World.Get<Typefaces>(), Lettering.Spacing, Lettering.LineHeight, Lettering.EvenFigures);
}
