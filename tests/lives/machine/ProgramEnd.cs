namespace Zintaro.Lives;

/// <summary>Interrupts whatever the player is doing: the program ends with this step.</summary>
sealed class ProgramEnd(bool isKilled) : Exception
{
    public bool IsKilled => isKilled;
}
