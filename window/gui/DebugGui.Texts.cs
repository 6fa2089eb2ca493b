using System.Numerics;
using ImGuiNET;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <content>What is only read: texts, tips and pictures.</content>
sealed partial class DebugGui
{
    const float WidestTip = 340;

    public bool IsHovered => ImGui.IsItemHovered(ImGuiHoveredFlags.AllowWhenDisabled);

    public float Measure(string text) => letters.Shown(text) is { Length: > 0 } shown ? ImGui.CalcTextSize(shown).X : 0;

    public void Heading(string text)
    {
        ImGui.PushFont(letters.Title);
        ImGui.PushStyleVar(ImGuiStyleVar.FramePadding, new Vector2(0, MathF.Floor((LineHeight - Theme.TitleSize) / 2)));
        Label(text, _isInBar ? GuiTone.Plain : GuiTone.Accent);
        ImGui.PopStyleVar();
        ImGui.PopFont();
    }

    public void Label(string text, GuiTone tone = GuiTone.Plain)
    {
        ImGui.AlignTextToFramePadding();
        Write(text, tone);
    }

    public void Wrapped(string text, GuiTone tone = GuiTone.Plain)
    {
        ImGui.PushTextWrapPos(0);
        Write(text, tone);
        ImGui.PopTextWrapPos();
    }

    public void Tip(string text, string shortcut = "")
    {
        if (!ImGui.IsItemHovered(ImGuiHoveredFlags.AllowWhenDisabled | ImGuiHoveredFlags.DelayNormal) || ImGui.IsItemActive())
            return;
        ImGui.PushStyleVar(ImGuiStyleVar.Alpha, 1f);
        ImGui.PushStyleVar(ImGuiStyleVar.WindowPadding, new Vector2(10, 7));
        ImGui.BeginTooltip();
        ImGui.PushTextWrapPos(WidestTip);
        Write(text, GuiTone.Plain);
        if (shortcut.Length > 0)
            Write(shortcut, GuiTone.Warning);
        ImGui.PopTextWrapPos();
        ImGui.EndTooltip();
        ImGui.PopStyleVar(2);
    }

    public void Progress(float share, string text = "")
    {
        var (at, size) = (ImGui.GetCursorScreenPos(), new Vector2(Room, LineHeight));
        ImGui.Dummy(size);
        Pen.AddRectFilled(at, at + size, Ink(Theme.Sunk), Theme.Rounding);
        if (share > 0)
            Pen.AddRectFilled(at, at + size with { X = size.X * Math.Min(share, 1) }, Ink(Theme.Violet), Theme.Rounding);
        DrawText(text, at.X + (size.X - Measure(text)) / 2, Theme.Text);
    }

    public void Picture(Sprite? picture, float size)
    {
        ImGui.Dummy(new Vector2(size));
        DrawPicture(picture, ImGui.GetItemRectMin().X, size);
    }

    void Write(string text, GuiTone tone)
    {
        ImGui.PushStyleColor(ImGuiCol.Text, Theme.Of(tone));
        ImGui.TextUnformatted(letters.Shown(text));
        ImGui.PopStyleColor();
    }

    /// <summary>Draws into the last control, halfway down.</summary>
    void DrawText(string text, float x, Vector4 color)
    {
        if (letters.Shown(text) is not { Length: > 0 } shown)
            return;
        var (from, to) = (ImGui.GetItemRectMin(), ImGui.GetItemRectMax());
        Pen.PushClipRect(from, to, intersect_with_current_clip_rect: true);
        Pen.AddText(new Vector2(Math.Max(x, from.X + 2), (from.Y + to.Y - ImGui.CalcTextSize(shown).Y) / 2), Ink(color), shown);
        Pen.PopClipRect();
    }

    /// <inheritdoc cref="DrawText"/>
    void DrawPicture(Sprite? picture, float x, float size)
    {
        if (picture is null || !ImGui.IsItemVisible())
            return;
        // On whole pixels, or it would be blurred.
        var at = Vector2.Round(new Vector2(x, (ImGui.GetItemRectMin().Y + ImGui.GetItemRectMax().Y - size) / 2) * host.Scale) / host.Scale;
        var pixels = Math.Max((int)MathF.Round(size * host.Scale), 1);
        Pen.AddImage(pictures.Number(picture, pixels), at, at + new Vector2(pixels / host.Scale), Vector2.Zero, Vector2.One, Ink(Vector4.One));
    }
}
