namespace Zintaro.Platform;

/// <content>Pictures of the screen.</content>
public sealed partial class Drawing
{
    Action<Texture>? _snapshot;

    /// <summary>Whether somebody waits for a picture of the next frame.</summary>
    public bool WantsSnapshot => _snapshot is not null;

    /// <summary>Hands the next frame to <paramref name="take"/>. Without a window there is none, and the call never comes.</summary>
    public void TakeSnapshot(Action<Texture> take) => _snapshot += take;

    /// <summary>Writes the next frame to a PNG file.</summary>
    public void SaveSnapshot(string file) => TakeSnapshot(frame => File.WriteAllBytes(file, frame.ToPng()));

    /// <summary>For the host: passes on the frame that was just drawn.</summary>
    public void DeliverSnapshot(Texture frame)
    {
        var take = _snapshot;
        _snapshot = null;
        _world.Guarded(() => take?.Invoke(frame), "snapshot");
    }
}
