using static VoZurovaRevevo.GameEnum;

namespace ZintaroTools;

/// <summary>The palette: a tab for each layer, and below them the elements of the chosen one. After a test play it is as it was left.</summary>
public sealed class ItemConfigViewController : Component
{
    readonly List<string> _names = [];

    /// <summary>The tree of each tab.</summary>
    public List<ItemConfigTabTreeView> Trees { get; } = [];

    IEnumerable<ItemConfigScript> Folders => Trees.SelectMany(tree => tree.mTreeView.Where(entry => entry.Children.Count > 0));

    public void Create()
    {
        foreach (var info in ItemTreeConfig.treeInfoList)
        {
            var tree = new ItemConfigTabTreeView();
            tree.InitItem(info);
            Trees.Add(tree);
            _names.Add(info.dataName);
        }

        foreach (var folder in Folders)
            folder.SetExpandStatus(World.Get<Habits>().OpenFolders.Contains((folder.dataType, folder.mLabelText)));
    }

    protected override void OnStart() => Create();

    protected override void OnDestroyed() =>
        World.Get<Habits>().OpenFolders = [.. Folders.Where(folder => folder.IsExpanded).Select(folder => (folder.dataType, folder.mLabelText))];

    protected override void OnGui(IDebugGui gui)
    {
        using var panel = gui.Panel("Palette", EditorLayout.Instance.Palette);
        gui.Heading("Palette");
        if (Trees.Count == 0)
            return;
        var habits = World.Get<Habits>();
        gui.Tabs("Tabs", ref habits.Tab, _names);
        gui.Wrapped(LayerNames.ContentsOf(Trees[habits.Tab].dataType), GuiTone.Quiet);
        gui.Rule();
        using var list = gui.Scroll($"Elements of {_names[habits.Tab]}");
        Trees[habits.Tab].Draw(gui);
    }

    /// <summary>What outlives the scene.</summary>
    sealed class Habits
    {
        public int Tab;

        public HashSet<(itemDataType Layer, string Name)> OpenFolders { get; set; } = [];
    }
}
