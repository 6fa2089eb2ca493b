namespace ZintaroTools;

/// <summary>Hides an arrow from its start on, or shows it again, at an even pace.</summary>
public sealed class RoadArrowUpdateUV : Component
{
    public float curHideUVx { get; private set; } = 1;

    public float targetHideUVx { get; set; } = 1;

    public float changeSpeed { get; set; } = 0.5f;

    public ArrowMaterial? mat { get; set; }

    protected override void OnStep()
    {
        if (mat is null || curHideUVx == targetHideUVx)
            return;
        var step = changeSpeed * Clock.Step;
        mat.HideUVX = curHideUVx = Math.Clamp(targetHideUVx, curHideUVx - step, curHideUVx + step);
    }
}
