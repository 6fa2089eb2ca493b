/// <summary>The parts of an award on the lucky wheel.</summary>
public sealed class ItemLuckyControl : Component
{
    public Image? Icon { get; set; }
    public Label? Num { get; set; }

    /// <summary>Its trail.</summary>
    public SceneObject? TuoWei { get; set; }
}
