namespace Zintaro.Platform;

/// <summary>A component that is told of the calls in the clips that its object plays.</summary>
public interface IHearClips
{
    void OnClipCall(string name, string argument);
}
