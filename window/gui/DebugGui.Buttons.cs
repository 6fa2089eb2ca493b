using System.Numerics;
using ImGuiNET;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <content>What is clicked.</content>
sealed partial class DebugGui
{
    const float IconSize = 20, ButtonPadding = 10, BoxSize = 16;
    const int TabsInRow = 4;

    public bool Button(string label, float width = 0, float height = 0, GuiLook look = GuiLook.Plain, Sprite? icon = null)
    {
        var text = Measure(label);
        var beforeText = icon is null ? 0 : IconSize + (text > 0 ? Gap : 0);
        var needed = beforeText + text + (text > 0 ? 2 * ButtonPadding : ButtonPadding);
        var size = new Vector2(width < 0 ? Room : width > 0 ? width : needed, height > 0 ? height : LineHeight);
        var click = Face(label, size, Theme.Of(look));
        var x = (ImGui.GetItemRectMin().X + ImGui.GetItemRectMax().X - beforeText - text) / 2;
        DrawPicture(icon, x, IconSize);
        DrawText(label, x + beforeText, look is GuiLook.Plain or GuiLook.Flat ? Theme.Text : Vector4.One);
        return click == GuiClick.Left;
    }

    public GuiClick PictureButton(string label, Sprite? picture, float size, bool selected = false, string badge = "")
    {
        var click = Face(label, new Vector2(size), selected ? Theme.Violet : Theme.Tile);
        var (from, to, edge) = (ImGui.GetItemRectMin(), ImGui.GetItemRectMax(), MathF.Round(size / 12));
        DrawPicture(picture, from.X + edge, size - 2 * edge);
        if (selected)
            Pen.AddRect(from + new Vector2(0.5f), to - new Vector2(0.5f), Ink(Theme.Gold), Theme.Rounding, ImDrawFlags.None, 2);
        if (Measure(badge) is > 0 and var width)
        {
            var corner = to - new Vector2(width + 8, Theme.LetterSize + 2);
            Pen.AddRectFilled(corner, to - Vector2.One, Ink(Theme.Sunk with { W = 0.85f }), Theme.Rounding);
            Pen.AddText(corner + new Vector2(4, 0), Ink(Theme.Text), letters.Shown(badge));
        }

        return click;
    }

    public GuiClick Row(string label, bool selected = false, Sprite? picture = null, float height = 0) =>
        Row(label, selected ? Theme.Violet : Vector4.Zero, picture, height > 0 ? height : LineHeight, indent: Gap);

    public bool Branch(string label, ref bool open, Sprite? picture = null)
    {
        var isClicked = Row(label, Vector4.Zero, picture, LineHeight, indent: TwigIndent + 4) == GuiClick.Left;
        open ^= isClicked;
        var middle = ImGui.GetItemRectMin() + new Vector2(TwigIndent / 2 + 1.5f, LineHeight / 2);
        var (along, across) = open ? (Vector2.UnitY, -Vector2.UnitX) : (Vector2.UnitX, Vector2.UnitY);
        Pen.AddTriangleFilled(middle + 4 * along, middle - 3 * along + 4.5f * across, middle - 3 * along - 4.5f * across, Ink(Theme.Quiet));
        return isClicked;
    }

    public bool Tabs(string name, ref int chosen, IReadOnlyList<string> labels)
    {
        const float between = 2;
        var (before, width) = (chosen, MathF.Floor((Room - (TabsInRow - 1) * between) / TabsInRow));
        using var group = Group(name);
        ImGui.PushStyleVar(ImGuiStyleVar.ItemSpacing, new Vector2(between));
        for (var i = 0; i < labels.Count; i++)
        {
            if (i % TabsInRow > 0)
                ImGui.SameLine();
            if (Button($"{labels[i]}##{i}", width, look: i == before ? GuiLook.Selected : GuiLook.Plain))
                chosen = i;
            if (Measure(labels[i]) > width)
                Tip(labels[i]);
        }

        ImGui.PopStyleVar();
        return chosen != before;
    }

    public bool Toggle(string label, ref bool on)
    {
        var text = Measure(label);
        var isClicked = ImGui.InvisibleButton(label, new Vector2(BoxSize + (text > 0 ? Gap + 2 + text : 0), LineHeight));
        TellPlace(label);
        on ^= isClicked;
        var (at, ground) = (ImGui.GetItemRectMin() + new Vector2(0, (LineHeight - BoxSize) / 2), on ? Theme.Violet : Theme.Sunk);
        Pen.AddRectFilled(at, at + new Vector2(BoxSize), Ink(ImGui.IsItemHovered() ? Theme.Lit(ground) : ground), 4);
        if (on)
        {
            Pen.PathLineTo(at + new Vector2(3.5f, 8.5f));
            Pen.PathLineTo(at + new Vector2(6.8f, 11.5f));
            Pen.PathLineTo(at + new Vector2(12.5f, 4.8f));
            Pen.PathStroke(Ink(Vector4.One), ImDrawFlags.None, 2);
        }
        else
        {
            Pen.AddRect(at, at + new Vector2(BoxSize), Ink(Theme.Lit(Theme.Line)), 4);
        }

        DrawText(label, at.X + BoxSize + Gap + 2, Theme.Text);
        return isClicked;
    }

    GuiClick Row(string label, Vector4 ground, Sprite? picture, float height, float indent)
    {
        // Rows stand closer than other controls.
        ImGui.PushStyleVar(ImGuiStyleVar.ItemSpacing, new Vector2(Gap, 1));
        var click = Face(label, new Vector2(Room, height), ground);
        ImGui.PopStyleVar();
        var x = ImGui.GetItemRectMin().X + indent;
        DrawPicture(picture, x, height - 4);
        DrawText(label, picture is null ? x : x + height + 2, Theme.Text);
        JoinTwig();
        return click;
    }

    /// <summary>The background of a control that reacts to all three buttons of the mouse.</summary>
    GuiClick Face(string label, Vector2 size, Vector4 ground)
    {
        const ImGuiButtonFlags all = ImGuiButtonFlags.MouseButtonLeft | ImGuiButtonFlags.MouseButtonRight
            | ImGuiButtonFlags.MouseButtonMiddle;
        var isClicked = ImGui.InvisibleButton(label.Length > 0 ? label : "##", Vector2.Max(size, Vector2.One), all);
        TellPlace(label);
        var shown = ImGui.IsItemActive() ? Theme.Lit(Theme.Lit(ground)) : ImGui.IsItemHovered() ? Theme.Lit(ground) : ground;
        Pen.AddRectFilled(ImGui.GetItemRectMin(), ImGui.GetItemRectMax(), Ink(shown), Theme.Rounding);
        return !isClicked ? GuiClick.None
            : ImGui.IsMouseReleased(ImGuiMouseButton.Right) ? GuiClick.Right
            : ImGui.IsMouseReleased(ImGuiMouseButton.Middle) ? GuiClick.Middle
            : GuiClick.Left;
    }
}
