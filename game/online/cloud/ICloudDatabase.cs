/// <summary>A database outside this computer, in which values lie under paths such as "messages/id/player_coin". A world without one has no cloud.</summary>
public interface ICloudDatabase
{
    /// <summary>Puts a whole number or a text in the place of what lies under the path, and does not wait for it.</summary>
    void SetValue(string path, object value);

    /// <summary>Puts a subtree, written as JSON, in the place of what lies under the path.</summary>
    void SetTree(string path, string json);

    /// <summary>Hands over the subtree under the path as JSON, null when there is none, or tells that it failed; in a later step.</summary>
    void GetTree(string path, Action<string?> done, Action failed);
}
