namespace VoZurovaRevevo.Triple;

/// <summary>What the templates of lawn, sewage and ice share. A piece hides the middle of its cell, so whatever moves lies in a corner.</summary>
static class GroundLook
{
    /// <summary>From the back to the front.</summary>
    public const int Turf = ObstacleOrder.Ground, Penguin = Turf + 1, Ice = Turf + 2, Ornament = Turf + 3;

    /// <summary>Behind the pieces, the upper cell behind the lower.</summary>
    const float Depth = 50;

    public static Vector3 PlaceOf(int column, int row) => new(column, row, Depth + row - column);

    /// <summary>Adds the child "ornament", which a clip moves now and then.</summary>
    public static SceneObject AddOrnament(SceneObject body, string picture, Vector2 place, string clip)
    {
        var ornament = ObstacleOrder.AddPicture(body, "ornament", picture, Ornament).Object;
        ornament.LocalPosition = new Vector3(place, 0);
        ornament.Add<ClipPlayer>(player => player.Clip = clip);
        ornament.Add<NowAndThen>();
        return ornament;
    }

    /// <summary>Adds a sleeping child that shows a pooled effect when it is woken. A board full of ice would be slow to build with the effects themselves.</summary>
    public static SceneObject AddEffect(SceneObject made, string key)
    {
        var cue = new SceneObject(key, made) { Active = false };
        cue.Add<EffectCue>();
        return cue;
    }

    /// <summary>Moves an effect out of its element, so that it outlives it, and shows it.</summary>
    public static void Release(SceneObject? effect)
    {
        if (effect is null)
            return;
        effect.SetParent(effect.Parent?.Parent, keepWorldPlace: true);
        effect.Rotation = 0;
        effect.Active = true;
    }

    sealed class EffectCue : Component
    {
        protected override void OnEnabled()
        {
            Rubble.Show(Object.Name, Position);
            Object.Destroy();
        }
    }

    sealed class NowAndThen : Component
    {
        const float ShortestRest = 2, LongestRest = 11;

        protected override void OnStart() => StartRoutine(Stir(Get<ClipPlayer>()!));

        IEnumerator<Wait> Stir(ClipPlayer player)
        {
            while (true)
            {
                yield return Wait.Seconds(float.Lerp(ShortestRest, LongestRest, World.Sparkle.Value));
                player.Play();
            }
        }
    }
}
