namespace GameEngine;

/// <summary>Shows one of several panels, each behind its tab.</summary>
public sealed class TabControl : Component
{
    readonly List<TabControlEntry> entries = [];

    public void AddEntry(TabControlEntry entry) => entries.Add(entry);

    /// <summary>Lets the tabs answer, and opens the first.</summary>
    public void Init()
    {
        foreach (var entry in entries)
            entry.Tab.Clicked += () => SelectTab(entry);
        if (entries.Count > 0)
            SelectTab(entries[0]);
    }

    public void SelectTab(TabControlEntry selected)
    {
        foreach (var entry in entries)
        {
            entry.Tab.Clickable = entry != selected;
            entry.Panel.Active = entry == selected;
        }
    }
}
