/// <summary>The window in which a plain chest opens.</summary>
public class ChestControl : Component
{
    public ChestAwards? Awards { get; private set; }

    public void SetCommonInfo(ChestAwards awards) => Awards = awards;
}
