using System.Numerics;
using ImGuiNET;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <content>What is typed or chosen. A field's label stands at its left.</content>
sealed partial class DebugGui
{
    const uint LongestText = 4096;
    const float UsualField = 140, ArrowsWidth = 15, NumberPadding = 4;

    public bool IsEntered => ImGui.IsItemDeactivated() && ImGui.IsKeyPressed(ImGuiKey.Enter, repeat: false);

    public bool TextField(string label, ref string text, float width = 0)
    {
        letters.Learn(text);
        var isChanged = ImGui.InputText(BeginField(label, width), ref text, LongestText, ImGuiInputTextFlags.AutoSelectAll);
        MarkFocus();
        TellPlace(label);
        return isChanged;
    }

    public bool StepField(string label, ref string text, GuiSteps steps, float width = 0)
    {
        letters.Learn(text);
        var (before, name) = (text, BeginField(label, width));
        var (at, size) = (ImGui.GetCursorScreenPos(), new Vector2(ImGui.CalcItemWidth(), LineHeight));
        var isFaulty = text.Length > 0 && GuiSteps.Read(text) is null;
        using (Group(name))
        {
            Pen.AddRectFilled(at, at + size, Ink(Theme.Sunk), Theme.Rounding);
            var isTyping = NumberPart(name, ref text, size.X - ArrowsWidth, isFaulty ? GuiTone.Bad : GuiTone.Plain);
            TellPlace(label);
            var corner = at + new Vector2(size.X - ArrowsWidth, 0);
            var clicks = Arrow($"{name} more", corner, 1) + Arrow($"{name} less", corner + new Vector2(0, LineHeight / 2), -1);
            Pen.AddRect(at, at + size, Ink(isFaulty ? Theme.Of(GuiTone.Bad) : isTyping ? Theme.Light : Theme.Line), Theme.Rounding);
            text = steps.After(text, clicks);
        }

        // Where the wheel scrolls, it must not change the numbers that pass under the pointer.
        if (ImGui.IsItemHovered() && !ImGui.IsItemActive() && ImGui.GetScrollMaxY() == 0)
            text = steps.After(text, (int)ImGui.GetIO().MouseWheel);
        return text != before;
    }

    public bool NumberField(string label, ref int value) => ImGui.InputInt(BeginField(label, width: 0), ref value);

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

    /// <summary>The text of a <see cref="StepField"/>, without a frame of its own. True while it has the focus.</summary>
    static bool NumberPart(string name, ref string text, float width, GuiTone tone)
    {
        ImGui.PushStyleVar(ImGuiStyleVar.FrameBorderSize, 0);
        ImGui.PushStyleVar(ImGuiStyleVar.FramePadding, ImGui.GetStyle().FramePadding with { X = NumberPadding });
        ImGui.PushStyleColor(ImGuiCol.Text, Theme.Of(tone));
        ImGui.SetNextItemWidth(width);
        ImGui.InputText(name, ref text, LongestText, ImGuiInputTextFlags.AutoSelectAll);
        ImGui.PopStyleColor();
        ImGui.PopStyleVar(2);
        return ImGui.IsItemActive();
    }

    /// <summary>Gives <paramref name="sign"/> at a click, and again and again while it is held; otherwise 0.</summary>
    int Arrow(string name, Vector2 at, int sign)
    {
        var size = new Vector2(ArrowsWidth, LineHeight / 2);
        ImGui.SetCursorScreenPos(at);
        ImGui.InvisibleButton(name, size);
        TellPlace(name);

        var (isHovered, corner) = (ImGui.IsItemHovered(), sign > 0 ? ImDrawFlags.RoundCornersTopRight : ImDrawFlags.RoundCornersBottomRight);
        Pen.AddRectFilled(at, at + size, Ink(isHovered ? Theme.Violet : Theme.Tile), Theme.Rounding, corner);
        var (middle, along, across) = (at + size / 2 + new Vector2(0, sign), new Vector2(0, -2 * sign), new Vector2(3.5f * sign, 0));
        Pen.AddTriangleFilled(middle + along, middle - along + across, middle - along - across, Ink(isHovered ? Theme.Text : Theme.Quiet));
        return isHovered && ImGui.IsItemActive() && ImGui.IsMouseClicked(ImGuiMouseButton.Left, repeat: true) ? sign : 0;
    }

    static void MarkFocus()
    {
        if (ImGui.IsItemActive())
            Pen.AddRect(ImGui.GetItemRectMin(), ImGui.GetItemRectMax(), Ink(Theme.Light), Theme.Rounding);
    }
}
