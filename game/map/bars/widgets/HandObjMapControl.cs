/// <summary>A hand that can be pressed in place of the level at which it points.</summary>
public sealed class HandObjMapControl : Component
{
    public void HandObjMapClick()
    {
        if (QvGameData.CurrentLevel == 1 && TripleEngineData.instance.openedLevel == 1)
        {
            MapScene.instance?.GoToPlayNew();
        }
        else if (World.Scenes.Find(MapWindow.Level.Name) is null)
        {
            QvGameData.CurrentLevel = Configure.instance.level;
            ObjectivesNewControl.Open(Canvases.Main);
        }
    }
}
