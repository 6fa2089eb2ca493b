namespace Zintaro.Platform;

/// <summary>Something whose place or content depends on others, and is brought up to date at the end of each step.</summary>
interface ISettles
{
    void Settle();
}
