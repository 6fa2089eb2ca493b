using System.Numerics;
using ImGuiNET;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <content>What is only read: texts, tips and pictures.</content>
sealed partial class DebugGui
{
    const float WidestTip = 340, TipPadding = 10;

    /// <summary>A text that is too long for its control shrinks to this share before its end is left out.</summary>
    const float SmallestText = 0.85f;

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
        PlaceTip(text, shortcut);
        ImGui.PushStyleVar(ImGuiStyleVar.Alpha, 1f);
        ImGui.PushStyleVar(ImGuiStyleVar.WindowPadding, new Vector2(TipPadding, 7));
        ImGui.BeginTooltip();
        ImGui.PushTextWrapPos(TipPadding + WidestTip);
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

    /// <summary>Below the control, or above it in the lowest part of the window: beside the pointer it would hide the neighbours.</summary>
    void PlaceTip(string text, string shortcut)
    {
        var (from, to) = (ImGui.GetItemRectMin(), ImGui.GetItemRectMax());
        var width = Math.Min(Math.Max(Measure(text), Measure(shortcut)), WidestTip) + 2 * TipPadding;
        var (x, isLow) = (Math.Max(Math.Min(from.X, Width - width - Gap), 0), to.Y > Height * 0.8f);
        ImGui.SetNextWindowPos(new Vector2(x, isLow ? from.Y - Gap : to.Y + Gap), ImGuiCond.Always, new Vector2(0, isLow ? 1 : 0));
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
        x = Math.Max(x, from.X + Gap / 2);
        var room = to.X - x;
        var share = Measure(shown) <= room ? 1 : Math.Max((room - Gap / 2) / Measure(shown), SmallestText);
        for (var length = shown.Length - 1; length > 0 && Measure(shown) * share > room; length--)
            shown = $"{shown[..length]}…";
        var y = (from.Y + to.Y - ImGui.CalcTextSize(shown).Y * share) / 2;
        Pen.AddText(ImGui.GetFont(), ImGui.GetFontSize() * share, new Vector2(x, y), Ink(color), shown);
    }

    /// <inheritdoc cref="DrawText"/>
    void DrawPicture(Sprite? picture, float x, float size)
    {
        if (picture is null || !ImGui.IsItemVisible())
            return;
        // On whole pixels, or it would be blurred.
        var at = Vector2.Round(new Vector2(x, (ImGui.GetItemRectMin().Y + ImGui.GetItemRectMax().Y - size) / 2) * host.Scale) / host.Scale;
        var pixels = Math.Max((int)MathF.Round(size * host.Scale), 1);
        var end = at + new Vector2(pixels / host.Scale);
        Pen.AddImage(pictures.Number(picture, pixels), at, end, Vector2.Zero, Vector2.One, Ink(Vector4.One));
    }
}
