namespace ZintaroTools;

/// <summary>A field of the <see cref="AI_UIControl"/>. What is typed stays in it until it is saved.</summary>
public sealed class SettingField(string label, Func<AiManager, AiSetting> setting)
{
    const int Width = 90;

    public string Text { get; set; } = "";

    AiSetting Setting => setting(AiManager.instance);

    internal void Load() => Text = Setting.Text;

    internal void Save() => AiManager.instance.WriteString("", Setting.Key!, Text);

    internal void Show(IDebugGui gui)
    {
        var text = Text;
        if (gui.TextField($"{label}##{Setting.Key}", ref text, Width))
            Text = text;
    }
}
