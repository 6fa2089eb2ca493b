namespace ZintaroTools;

/// <summary>The palette: a tab for each layer, and below them the elements of the chosen one.</summary>
public sealed class ItemConfigViewController : Component
{
    readonly List<string> _names = [];
    int _chosen;

    /// <summary>The tree of each tab.</summary>
    public List<ItemConfigTabTreeView> Trees { get; } = [];

    public void Create()
    {
        foreach (var info in ItemTreeConfig.treeInfoList)
        {
            var tree = new ItemConfigTabTreeView();
            tree.InitItem(info);
            Trees.Add(tree);
            _names.Add(info.dataName);
        }
    }

    protected override void OnStart() => Create();

    protected override void OnGui(IDebugGui gui)
    {
        using var panel = gui.Panel("Palette", EditorLayout.Instance.Palette);
        gui.Heading("Palette");
        if (Trees.Count == 0)
            return;
        gui.Tabs("Tabs", ref _chosen, _names);
        gui.Wrapped(LayerNames.ContentsOf(Trees[_chosen].dataType), GuiTone.Quiet);
        gui.Rule();
        using var list = gui.Scroll($"Elements of {_names[_chosen]}");
        Trees[_chosen].Draw(gui);
    }
}
