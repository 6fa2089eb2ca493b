namespace Zintaro.Platform;

/// <summary>Ends the packing of one source and tells all that is wrong with it.</summary>
public sealed class FaultException(params IReadOnlyList<Fault> faults) : Exception(string.Join('\n', faults))
{
    public FaultException(string file, int line, string sentence) : this(new Fault(file, line, sentence))
    {
    }

    public IReadOnlyList<Fault> Faults { get; } = faults;
}
