namespace Zintaro.Platform;

/// <content>Copies of living objects.</content>
public sealed partial class SceneObject
{
    /// <summary>Makes another object like this one, with all below it, named after it with "(Clone)".</summary>
    /// <remarks>
    /// The copy runs the template again and then takes over what can be set from outside: public fields and properties.
    /// What refers to a part of this object refers to the same part of the copy there.
    /// </remarks>
    public SceneObject Copy(SceneObject? parent = null)
    {
        var copy = new SceneObject(_world, _name + "(Clone)", parent, building: true) { Template = Template };
        copy.Build(() =>
        {
            Template?.Furnish(copy);
            new Likeness().Take(this, copy);
        });
        return copy;
    }
}
