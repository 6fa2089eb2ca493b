namespace GameEngine;

/// <summary>A tab and what it shows.</summary>
public sealed class TabControlEntry(SceneObject panel, Button tab)
{
    public SceneObject Panel { get; set; } = panel;

    public Button Tab { get; set; } = tab;
}
