namespace VoZurovaRevevo.Core;

/// <summary>Remembers the one component of a kind that a world has.</summary>
sealed class Known<T> where T : Component
{
    T? _component;

    /// <summary>The component, which is found or made anew when it was destroyed.</summary>
    public static T Or(Func<T> make)
    {
        var known = World.Current.Get<Known<T>>();
        return known._component.Alive() ?? (known._component = make());
    }
}
