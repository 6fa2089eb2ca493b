namespace VoZurovaRevevo.Core;

/// <summary>Tells when its object is hidden, switched off or destroyed.</summary>
public sealed class CallbackMono : Component
{
    public Action? disableCallback { get; set; }

    protected override void OnDisabled() => disableCallback?.Invoke();
}
