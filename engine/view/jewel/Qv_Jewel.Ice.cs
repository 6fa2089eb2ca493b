namespace VoZurovaRevevo.Triple;

/// <content>The ice around the piece, and the way on which it was sent to form a match.</content>
public partial class Qv_Jewel
{
    /// <summary>The thickness of the ice; 0 for none.</summary>
    public int iceShellLevel { get; private set; }

    public void SetShellIceLevel(int i)
    {
        if (i == iceShellLevel)
            return;
        iceShellLevel = i;
        UpdateIceShellDisplay();
    }

    /// <summary>Takes the ice off a piece that nobody sees.</summary>
    internal void ForgetIceShell()
    {
        iceShellLevel = 0;
        UpdateIceShellDisplay();
    }

    void UpdateIceShellDisplay()
    {
    }

    void ProcessFuuu()
    {
    }
}
