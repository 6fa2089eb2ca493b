using System.Numerics;
using ImGuiNET;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>The look of all tools: the violet of the game's frames, dark and quiet, so that the board is the brightest thing.</summary>
static class Theme
{
    public const float Rounding = 5, Padding = 12, LetterSize = 16, TitleSize = 19;

    public static readonly Vector4 Ground = Hex("#1E1B36"), Bar = Hex("#25214A"), Sunk = Hex("#141226"), Line = Hex("#37325F");
    public static readonly Vector4 Raised = Hex("#322D5C"), Tile = Hex("#29254B"), Violet = Hex("#6650E0"), Light = Hex("#AFA2FF");
    public static readonly Vector4 Text = Hex("#E4E1F7"), Quiet = Hex("#9893C2"), Gold = Hex("#FFCB4A"), Dim = Hex("#0B0A1CA0");

    static readonly Vector4 Green = Hex("#1E9450"), Amber = Hex("#B88400"), Red = Hex("#C22F4E");
    static readonly Vector4 Good = Hex("#7BE08A"), Bad = Hex("#FF8585");

    public static Vector4 Of(GuiTone tone) => tone switch
    {
        GuiTone.Quiet => Quiet,
        GuiTone.Accent => Light,
        GuiTone.Good => Good,
        GuiTone.Warning => Gold,
        GuiTone.Bad => Bad,
        _ => Text,
    };

    public static Vector4 Of(GuiLook look) => look switch
    {
        GuiLook.Flat => Vector4.Zero,
        GuiLook.Selected => Violet,
        GuiLook.Main => Green,
        GuiLook.Caution => Amber,
        GuiLook.Danger => Red,
        _ => Raised,
    };

    /// <summary>A ground under the pointer.</summary>
    public static Vector4 Lit(Vector4 ground) => ground.W == 0 ? Light with { W = 0.14f } : Vector4.Lerp(ground, Light, 0.2f);

    public static void Apply(ImGuiStylePtr style)
    {
        style.WindowPadding = new Vector2(Padding, Padding - 2);
        style.FramePadding = new Vector2(8, (IDebugGui.LineHeight - LetterSize) / 2);
        style.ItemSpacing = style.ItemInnerSpacing = new Vector2(IDebugGui.Gap);
        style.WindowMinSize = Vector2.One;
        style.WindowRounding = style.PopupRounding = 8;
        style.FrameRounding = style.ChildRounding = style.GrabRounding = style.ScrollbarRounding = Rounding;
        style.FrameBorderSize = 1;
        style.ScrollbarSize = 11;
        style.DisabledAlpha = 0.35f;

        Set(Text, ImGuiCol.Text);
        Set(Quiet, ImGuiCol.TextDisabled);
        Set(Ground, ImGuiCol.WindowBg);
        Set(Bar, ImGuiCol.PopupBg, ImGuiCol.TitleBg, ImGuiCol.TitleBgCollapsed);
        Set(Sunk, ImGuiCol.FrameBg, ImGuiCol.FrameBgActive);
        Set(Vector4.Lerp(Sunk, Raised, 0.3f), ImGuiCol.FrameBgHovered);
        Set(Line, ImGuiCol.Border, ImGuiCol.Separator, ImGuiCol.ResizeGrip);
        Set(Raised, ImGuiCol.Button, ImGuiCol.Header, ImGuiCol.TitleBgActive);
        Set(Lit(Raised), ImGuiCol.ButtonHovered, ImGuiCol.HeaderHovered, ImGuiCol.ScrollbarGrab, ImGuiCol.ResizeGripHovered);
        Set(Violet, ImGuiCol.ButtonActive, ImGuiCol.HeaderActive, ImGuiCol.PlotHistogram, ImGuiCol.TextSelectedBg);
        Set(Violet, ImGuiCol.ScrollbarGrabHovered, ImGuiCol.ScrollbarGrabActive, ImGuiCol.ResizeGripActive);
        Set(Light, ImGuiCol.CheckMark, ImGuiCol.NavHighlight);
        Set(Vector4.Zero, ImGuiCol.ScrollbarBg, ImGuiCol.ChildBg);

        void Set(Vector4 color, params ReadOnlySpan<ImGuiCol> uses)
        {
            foreach (var use in uses)
                style.Colors[(int)use] = color;
        }
    }

    static Vector4 Hex(string text) => Color.Hex(text) is var color ? new Vector4(color.R, color.G, color.B, color.A) : default;
}
