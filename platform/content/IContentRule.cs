namespace Zintaro.Platform;

/// <summary>Finds one kind of fault in the shipped files, which it reads as the game does, through the current world.</summary>
/// <remarks>A class that implements this is found by itself: put it into a folder "check" of the project whose files it reads.</remarks>
public interface IContentRule
{
    IEnumerable<Fault> Check(ContentSources sources);
}
