namespace ZintaroTools.Campaign;

/// <summary>A world in which levels can be read, built and checked. None is played in it.</summary>
public sealed class LevelWorld : IDisposable
{
    readonly World _world = new(new WorldOptions { ContentFolder = Folders.PackedContent });

    public LevelWorld() => ItemConfigsLoader.Install();

    /// <summary>Each change of a level raises an event for the editor. They would pile up.</summary>
    public static void Sweep() => World.Current.Step();

    public void Dispose() => _world.Dispose();
}
