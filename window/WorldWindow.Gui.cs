using System.Numerics;

namespace Zintaro.Window;

/// <content>The controls of tools and debug panels. They lie over the picture, and what they take the game does not hear.</content>
public partial class WorldWindow
{
    GuiHost? _guiHost;

    /// <summary>Null as long as no component has such controls: players never load their library.</summary>
    GuiHost? Gui => _world.Scenes.HaveGui ? _guiHost ??= new GuiHost(_world, GraphicsDevice) : null;

    void UpdateGui(double seconds)
    {
        var window = GraphicsDevice.PresentationParameters;
        Gui?.Update((float)seconds, new Vector2(window.BackBufferWidth, window.BackBufferHeight));
        NotePointer();
    }

    void NotePointer() => _world.Device.Window.IsPointerOverGui = Gui?.IsUnderPointer == true;
}
