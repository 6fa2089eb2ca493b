/// <summary>The flight of an award into the package. It first swings out to a point near its start.</summary>
/// <param name="Length">On the curve's own time, which runs <paramref name="Slowness"/> times slower than the clock.</param>
/// <param name="Slowness">Seconds for one unit of the curve's time.</param>
/// <param name="Bend">The point to which it swings, from its start.</param>
/// <param name="BendAt">When it is there, on the curve's time.</param>
/// <param name="ShrinksAfter">When it begins to shrink, on the curve's time.</param>
/// <param name="Pause">Seconds from the arrival to its sound.</param>
sealed record PackageFlight(float Length, float Slowness, Func<Vector2, Vector2> Bend, float BendAt, float ShrinksAfter, float Pause)
{
    public const string ArrivalClip = "PackageBtn";

    const float ShrinkTime = 2;

    /// <summary>Swings up and to the right, and shrinks from the start.</summary>
    public static PackageFlight Plain { get; } =
        new(Length: 0.5f, Slowness: 2.1f, static start => start + Vector2.One, BendAt: 0.2f, ShrinksAfter: 0, Pause: 0);

    /// <summary>The size towards which it shrinks.</summary>
    public float EndScale { get; init; } = 0.5f;

    /// <summary>Ends when the package has come to rest.</summary>
    public IEnumerator<Wait> Fly(SceneObject item, SceneObject target, Action arrived)
    {
        var clock = item.World.Clock;
        Vector2 from = item.Position.AsVector2(), to = target.Position.AsVector2(), bend = Bend(from);
        var x = new Curve((0, from.X), (BendAt, bend.X), (Length, to.X));
        var y = new Curve((0, from.Y), (BendAt, bend.Y), (Length, to.Y));
        item.StopTweens();
        item.Get<ItemIconControl>()?.tailEffect.Active = true;

        var (began, shrinks) = (clock.Now, false);
        for (var time = 0f; time < Length;)
        {
            if (!shrinks && time >= ShrinksAfter)
            {
                shrinks = true;
                item.ScaleTo(EndScale, ShrinkTime);
            }

            time = (float)(clock.Now - began) / Slowness;
            item.Position = new Vector3(x.At(time), y.At(time), 0);
            yield return Wait.FixedStep;
        }

        item.Active = false;
        var bounce = target.Alive()?.GetAllBelow<ClipPlayer>().FirstOrDefault();
        bounce?.Play(ArrivalClip);
        var rest = (bounce?.Length(ArrivalClip) ?? 0) - Pause;
        arrived();
        yield return Wait.Seconds(Pause);
        EventSystem.Instance.PlaySound("UI_Operate_SUC");
        if (rest > 0)
            yield return Wait.Seconds(rest);
    }
}
