using System.Numerics;
using ImGuiNET;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>The controls of tools and debug panels, as the library for them draws them. Here: where controls stand.</summary>
sealed partial class DebugGui(GuiLetters letters, GuiPictures pictures, HostWindow host) : IDebugGui
{
    const float Gap = IDebugGui.Gap, LineHeight = IDebugGui.LineHeight, TwigIndent = 18;

    /// <summary>For each open level of a tree, the point to which its line is drawn.</summary>
    readonly Stack<Vector2> _twigs = [];
    float _labelWidth;

    public float Width => ImGui.GetIO().DisplaySize.X;

    public float Height => ImGui.GetIO().DisplaySize.Y;

    public float Room => ImGui.GetContentRegionAvail().X;

    static ImDrawListPtr Pen => ImGui.GetWindowDrawList();

    public GuiScope Scroll(string name, float height = 0)
    {
        ImGui.BeginChild(name, new Vector2(0, height), border: false, ImGuiWindowFlags.HorizontalScrollbar);
        return new GuiScope(ImGui.EndChild);
    }

    public GuiScope Group(string name)
    {
        ImGui.PushID(name);
        ImGui.BeginGroup();
        return new GuiScope(static () =>
        {
            ImGui.EndGroup();
            ImGui.PopID();
        });
    }

    public GuiScope Form(float labelWidth)
    {
        var before = _labelWidth;
        _labelWidth = labelWidth;
        return new GuiScope(() => _labelWidth = before);
    }

    public GuiScope Disabled(bool disabled = true)
    {
        ImGui.BeginDisabled(disabled);
        return new GuiScope(ImGui.EndDisabled);
    }

    public GuiScope Twigs()
    {
        _twigs.Push(ImGui.GetCursorScreenPos() + new Vector2(TwigIndent / 2 + 1, -Gap / 2));
        ImGui.Indent(TwigIndent);
        return new GuiScope(() =>
        {
            ImGui.Unindent(TwigIndent);
            _twigs.Pop();
        });
    }

    public void Beside(float at = 0)
    {
        var start = ImGui.GetCursorPosX();
        ImGui.SameLine();
        if (start + at > ImGui.GetCursorPosX())
            ImGui.SameLine(0, start + at - ImGui.GetCursorPosX() + Gap);
    }

    public void BesideIfRoom(float width)
    {
        if (ImGui.GetItemRectMax().X + Gap + width <= ImGui.GetCursorScreenPos().X + Room + 0.5f)
            ImGui.SameLine();
    }

    public void Space(float height = Gap) => ImGui.Dummy(new Vector2(0, Math.Max(height - Gap, 0)));

    public void Rule()
    {
        if (_isInBar)
            ImGui.SameLine();
        var (at, size) = (ImGui.GetCursorScreenPos(), _isInBar ? new Vector2(1, ImGui.GetWindowHeight() / 2) : new Vector2(Room, 1));
        at = _isInBar ? new Vector2(at.X + 2, MathF.Round(ImGui.GetWindowPos().Y + size.Y / 2)) : at + new Vector2(0, 2);
        Pen.AddRectFilled(at, at + size, Ink(Theme.Lit(Theme.Line) with { W = 0.6f }));
        ImGui.Dummy(new Vector2(5));
        if (_isInBar)
            ImGui.SameLine();
    }

    /// <summary>A colour for drawing by hand: faint where controls are disabled.</summary>
    static uint Ink(Vector4 color) => ImGui.GetColorU32(color);

    void TellPlace(string label)
    {
        if (host.ControlShown is not { } tell || !ImGui.IsItemVisible())
            return;
        var (at, size) = (ImGui.GetItemRectMin(), ImGui.GetItemRectSize());
        tell(label, new GuiBox(at.X, at.Y, size.X, size.Y));
    }

    /// <summary>Leads the line of the tree to the last control.</summary>
    void JoinTwig()
    {
        if (!_twigs.TryPop(out var start))
            return;
        var knee = start with { Y = MathF.Round((ImGui.GetItemRectMin().Y + ImGui.GetItemRectMax().Y) / 2) };
        var ink = Ink(Theme.Lit(Theme.Line));
        Pen.AddRectFilled(start, knee + Vector2.UnitX, ink);
        Pen.AddRectFilled(knee, knee + new Vector2(TwigIndent / 2 - 2, 1), ink);
        _twigs.Push(knee);
    }
}
