/// <content>The two windows of the stars.</content>
public sealed partial class MapScene
{
    /// <summary>The stars that fly to their counter: an object that sleeps until it is needed, and is destroyed after its flight.</summary>
    public SceneObject? LevelStarsFlyToBtnPrefab { get; private set; }
}
