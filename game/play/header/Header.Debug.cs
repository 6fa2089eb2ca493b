/// <content>What testers can do in a level.</content>
public sealed partial class Header
{
    /// <summary>Set it, and the next step empties the old stock of the four boosters.</summary>
    public bool CleanAllItemNum { get; set; }

    void CleanItems()
    {
        CleanAllItemNum = false;
        var player = TripleEngineData.instance;
        player.SaveHammer(0);
        player.SaveCrossBreaker(0);
        player.SaveReset(0);
        player.SaveOvenBreaker(0);
    }
}
