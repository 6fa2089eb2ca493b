using ImGuiNET;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <content>What is typed or chosen. A field's label stands at its left.</content>
sealed partial class DebugGui
{
    const uint LongestText = 4096;
    const float UsualField = 140;

    public bool IsEntered => ImGui.IsItemDeactivated() && ImGui.IsKeyPressed(ImGuiKey.Enter, repeat: false);

    public bool TextField(string label, ref string text, float width = 0)
    {
        letters.Learn(text);
        var isChanged = ImGui.InputText(BeginField(label, width), ref text, LongestText, ImGuiInputTextFlags.AutoSelectAll);
        MarkFocus();
        TellPlace(label);
        return isChanged;
    }

    public bool NumberField(string label, ref int value, float width = 0) => ImGui.InputInt(BeginField(label, width), ref value);

    public bool Slider(string label, ref float value, float least, float most) =>
        ImGui.SliderFloat(BeginField(label, 0), ref value, least, most, "%.1f");

    public bool Choice(string label, ref int chosen, IReadOnlyList<string> entries, float width = 0)
    {
        if (!ImGui.BeginCombo(BeginField(label, width), chosen >= 0 && chosen < entries.Count ? letters.Shown(entries[chosen]) : ""))
            return false;

        _isListOpen = true;
        var before = chosen;
        for (var i = 0; i < entries.Count; i++)
            if (ImGui.Selectable($"{letters.Shown(entries[i])}##{i}", i == before))
                chosen = i;
        ImGui.EndCombo();
        return chosen != before;
    }

    /// <summary>Writes the label, and gives the name under which the library shows none.</summary>
    string BeginField(string label, float width)
    {
        if (Measure(label) is > 0 and var text)
        {
            Label(label, GuiTone.Quiet);
            ImGui.SameLine(0, Math.Max(_labelWidth - text, Gap));
        }

        ImGui.SetNextItemWidth(width < 0 ? Room : width > 0 ? width : UsualField);
        return $"##{label}";
    }

    static void MarkFocus()
    {
        if (ImGui.IsItemActive())
            Pen.AddRect(ImGui.GetItemRectMin(), ImGui.GetItemRectMax(), Ink(Theme.Light), Theme.Rounding);
    }
}
