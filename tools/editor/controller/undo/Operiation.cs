namespace ZintaroTools;

/// <summary>Something that can be taken back, and done again.</summary>
public class Operiation
{
    public virtual void ProcessDo()
    {
    }

    public virtual void ProcessUnDo()
    {
    }
}
