namespace Zintaro.Platform;

/// <summary>Plain controls for tools and debug panels, named anew in each frame by <see cref="Component.OnGui"/>.</summary>
/// <remarks>
/// Places are in pixels from the window's top left corner. A size of 0 is as large as the content needs.
/// Two controls of one window need different labels; what follows "##" in a label is not shown.
/// </remarks>
public interface IDebugGui
{
    float Width { get; }

    float Height { get; }

    /// <summary>A window that can be moved, folded and sized.</summary>
    GuiScope Window(string title, float x = 0, float y = 0, float width = 0, float height = 0);

    /// <summary>Like <see cref="Window"/>, with a cross in its corner that sets <paramref name="open"/> to false.</summary>
    GuiScope Window(string title, ref bool open, float width = 0, float height = 0);

    /// <summary>A fixed part of the screen, without a frame.</summary>
    GuiScope Area(string name, float x, float y, float width, float height);

    /// <summary>A part that scrolls when its content is larger.</summary>
    GuiScope Scroll(string name, float width = 0, float height = 0);

    /// <summary>A table that scrolls; each <see cref="Cell"/> begins its next field, row by row.</summary>
    GuiScope Table(string name, params ReadOnlySpan<string> columns);

    void Cell();

    /// <summary>Puts the next control beside the last one.</summary>
    void Beside();

    void Label(string text);

    /// <summary>True in the frame in which it is clicked.</summary>
    bool Button(string label, float width = 0, float height = 0);

    /// <summary>True when the player changed it.</summary>
    bool Toggle(string label, ref bool on);

    /// <inheritdoc cref="Toggle"/>
    bool TextField(string label, ref string text, float width = 0);

    /// <inheritdoc cref="Toggle"/>
    bool NumberField(string label, ref int value, float width = 0);

    /// <inheritdoc cref="Toggle"/>
    bool Slider(string label, ref float value, float least, float most);

    /// <summary>A closed list; true when another entry was chosen.</summary>
    bool Choice(string label, ref int chosen, IReadOnlyList<string> entries, float width = 0);
}
