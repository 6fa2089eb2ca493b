namespace VoZurovaRevevo.Triple;

/// <summary>Keeps a chain of blasts from shaking the screen without pause: all that go off in one step may, and then none for a while.</summary>
sealed class ShakeGate
{
    const float shakeWaitTimeMax = 0.5f;

    float shakeWaitTime;

    public void Wait(float seconds) => shakeWaitTime += seconds;

    public bool IsOpen()
    {
        if (shakeWaitTime > shakeWaitTimeMax)
            shakeWaitTime = 0;
        return shakeWaitTime == 0;
    }
}
