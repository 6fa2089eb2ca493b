namespace Zintaro.Platform;

/// <content>The text field that gets the keys.</content>
public sealed partial class Widgets
{
    /// <summary>The text field that the player types into. While there is one, keys mean letters and nothing else.</summary>
    public TextField? Focus
    {
        get => field.Alive();
        set
        {
            var last = field;
            field = value;
            if (last == value)
                return;
            last.Alive()?.Call(static c => ((TextField)c).Finish());
            value?.ShowMark();
        }
    }
}
