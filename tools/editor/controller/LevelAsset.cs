namespace ZintaroTools;

/// <summary>What the editor's parts share beside the level.</summary>
public sealed partial class LevelAsset : Component
{
    const string Solution = "Zintaro.slnx";

    public static LevelAsset? Instance => World.Current.Find<LevelAsset>().Alive();

    /// <summary>The usual work folder: the sources of the levels, in the checkout that this program was built in.</summary>
    /// <remarks>A program that was copied elsewhere keeps its levels in its data folder.</remarks>
    public static string levelFileFolder => World.Current.Get<UsualFolder>().Path;

    /// <summary>The tiles of the board: even cells, odd cells and see-through holes.</summary>
    public IReadOnlyList<Template> cellBackground { get; set; } = EditorTiles.Cells;

    protected override void OnWake() => World.Set(this);

    static string FindLevels()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, Solution)))
                return Path.Combine(folder.FullName, "content", "levels");
        return Directory.CreateDirectory(Path.Combine(World.Current.Files.DataFolder, LevelLoader.Folder)).FullName;
    }

    sealed class UsualFolder
    {
        public string Path { get; } = FindLevels();
    }
}
