namespace VoZurovaRevevo.Core;

/// <summary>Tells, beside a name in <see cref="EventNames"/>, what that event carries. Of several, one has to fit.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public abstract class PayloadAttribute : Attribute
{
    /// <summary>What fits, in words for the log.</summary>
    public abstract string Wanted { get; }

    public abstract bool Fits(object? payload);
}
