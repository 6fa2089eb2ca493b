namespace VoZurovaRevevo.Triple;

/// <summary>Marks an object of the play scene, so that it can be found. The turn loop is <see cref="GameManager"/>.</summary>
public sealed class QvGameManager : Component
{
    public static QvGameManager? current => World.Current.Scenes.FindAny<QvGameManager>();
}
