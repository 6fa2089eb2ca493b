namespace VoZurovaRevevo.Triple;

/// <summary>The gates of teleporters: they shine behind the pieces, and only the sill on the edge of the cell lies in front.</summary>
static class TeleporterLook
{
    /// <summary>Pieces lie between these.</summary>
    const int Behind = 5, InFront = 90;

    [Template("game/level/element/teleporterIn")]
    static void FurnishEntrance(SceneObject made) => Show(made, "teleporter_in");

    [Template("game/level/element/teleporterOut")]
    static void FurnishExit(SceneObject made) => Show(made, "teleporter_out");

    static void Show(SceneObject made, string ring)
    {
        made.Showing(ring, Layers.Cage, Behind);
        new SceneObject("lip", made).Showing($"{ring}_lip", Layers.Cage, InFront);
    }
}
