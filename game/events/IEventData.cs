/// <summary>What the player has reached in one live event. <see cref="ActivityDataEventReceiver"/> calls these, and nobody else needs to.</summary>
public interface IEventData
{
    /// <summary>Reads the stored values. It runs more than once in a run, and also for a player who has stored nothing.</summary>
    void Init();

    /// <summary>Adds its values to the save dictionary. Only those listed in <see cref="ActivityData.Saved"/> are asked.</summary>
    void InfoToDict(IDictionary<string, object> dict)
    {
    }

    /// <summary>Takes them back, each with <see cref="EventStore.Restore(IDictionary{string, object}, string, int)"/>.</summary>
    void DictToInfo(IDictionary<string, object> dict)
    {
    }

    /// <summary>Begins a new period. What the last one still owes the player is granted here; all of it is one save.</summary>
    void Reset();

    /// <summary>Forgets everything, and grants nothing.</summary>
    void ResetForNewGame() => Reset();
}
