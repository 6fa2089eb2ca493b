namespace Zintaro.Platform;

/// <summary>Keeps its object, and all below it, from being drawn before its start. Add it before the object's own views.</summary>
/// <remarks>What a routine or an event makes starts only in the next step, and would be seen for one frame as its template has it.</remarks>
public sealed class Backstage : Component
{
    protected internal override void OnStart() => Enabled = false;
}
