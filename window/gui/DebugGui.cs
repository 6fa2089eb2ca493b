using System.Numerics;
using ImGuiNET;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>The controls of tools and debug panels, as the library for them draws them.</summary>
sealed class DebugGui : IDebugGui
{
    const uint LongestText = 1 << 16;
    const ImGuiWindowFlags Bare = ImGuiWindowFlags.NoDecoration | ImGuiWindowFlags.NoMove | ImGuiWindowFlags.NoBackground | ImGuiWindowFlags.NoSavedSettings;
    const ImGuiTableFlags TableLook = ImGuiTableFlags.Borders | ImGuiTableFlags.RowBg | ImGuiTableFlags.Resizable | ImGuiTableFlags.ScrollY;

    static readonly Action EndWindow = ImGui.End, EndScroll = ImGui.EndChild;

    readonly Action _endTable;
    int _openTables;

    public DebugGui() => _endTable = () =>
    {
        _openTables--;
        ImGui.EndTable();
    };

    public float Width => ImGui.GetIO().DisplaySize.X;

    public float Height => ImGui.GetIO().DisplaySize.Y;

    public GuiScope Window(string title, float x = 0, float y = 0, float width = 0, float height = 0)
    {
        ImGui.SetNextWindowPos(new Vector2(x, y), ImGuiCond.FirstUseEver);
        ImGui.SetNextWindowSize(new Vector2(width, height), ImGuiCond.FirstUseEver);
        ImGui.Begin(title);
        return new GuiScope(EndWindow);
    }

    public GuiScope Window(string title, ref bool open, float width = 0, float height = 0)
    {
        ImGui.SetNextWindowSize(new Vector2(width, height), ImGuiCond.FirstUseEver);
        ImGui.Begin(title, ref open);
        return new GuiScope(EndWindow);
    }

    public GuiScope Area(string name, float x, float y, float width, float height)
    {
        ImGui.SetNextWindowPos(new Vector2(x, y));
        ImGui.SetNextWindowSize(new Vector2(width, height));
        ImGui.Begin(name, Bare);
        return new GuiScope(EndWindow);
    }

    public GuiScope Scroll(string name, float width = 0, float height = 0)
    {
        ImGui.BeginChild(name, new Vector2(width, height), border: true, ImGuiWindowFlags.HorizontalScrollbar);
        return new GuiScope(EndScroll);
    }

    public GuiScope Table(string name, params ReadOnlySpan<string> columns)
    {
        // A table out of sight is not begun, and must not be ended.
        if (!ImGui.BeginTable(name, columns.Length, TableLook))
            return new GuiScope(static () => { });

        _openTables++;
        ImGui.TableSetupScrollFreeze(0, 1);
        foreach (var column in columns)
            ImGui.TableSetupColumn(column);
        ImGui.TableHeadersRow();
        return new GuiScope(_endTable);
    }

    public void Cell()
    {
        if (_openTables > 0)
            ImGui.TableNextColumn();
    }

    public void Beside() => ImGui.SameLine();

    public void Label(string text) => ImGui.TextUnformatted(text);

    public bool Button(string label, float width = 0, float height = 0) => ImGui.Button(label, new Vector2(width, height));

    public bool Toggle(string label, ref bool on) => ImGui.Checkbox(label, ref on);

    public bool TextField(string label, ref string text, float width = 0)
    {
        SetWidth(width);
        return ImGui.InputText(label, ref text, LongestText);
    }

    public bool NumberField(string label, ref int value, float width = 0)
    {
        SetWidth(width);
        return ImGui.InputInt(label, ref value);
    }

    public bool Slider(string label, ref float value, float least, float most) => ImGui.SliderFloat(label, ref value, least, most);

    public bool Choice(string label, ref int chosen, IReadOnlyList<string> entries, float width = 0)
    {
        SetWidth(width);
        if (!ImGui.BeginCombo(label, chosen >= 0 && chosen < entries.Count ? entries[chosen] : ""))
            return false;

        var before = chosen;
        for (var i = 0; i < entries.Count; i++)
            if (ImGui.Selectable($"{entries[i]}##{i}", i == before))
                chosen = i;
        ImGui.EndCombo();
        return chosen != before;
    }

    static void SetWidth(float width)
    {
        if (width > 0)
            ImGui.SetNextItemWidth(width);
    }
}
