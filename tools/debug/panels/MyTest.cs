using Zintaro.Qa;

namespace ZintaroTools;

/// <summary>Tries whether the program can write into its own folder.</summary>
public sealed class MyTest : DebugPanel
{
    public string Folder { get; set; } = AppContext.BaseDirectory;

    public void TestLog() => Log.Info("I'm a dll test");

    protected override void Draw(IDebugGui gui)
    {
        if (gui.Button("Add content"))
            FileIO.SaveToFile(Path.Combine(Folder, "2.txt"), ["this is a test!"], append: true);
    }
}
