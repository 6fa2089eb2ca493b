namespace VoZurovaRevevo.Core;

/// <summary>A record that a raiser fills by name. The event carries the list of its values.</summary>
public interface IRaisedPayload
{
    /// <summary>In the order in which <see cref="IPayload{T}.Read"/> takes them.</summary>
    object?[] Values { get; }
}
