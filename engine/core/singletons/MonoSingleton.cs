namespace VoZurovaRevevo.Core;

/// <summary>A component of which each world has one: found or made when it is first used, and kept across scenes.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    public static T Instance => Known<T>.Or(FindOrCreate);

    /// <summary>Sets the component up, once, when it wakes.</summary>
    protected virtual void Init()
    {
    }

    protected override void OnWake()
    {
        Object.Survives = true;
        Init();
    }

    static T FindOrCreate() => World.Current.Scenes.FindAny<T>() ?? new SceneObject("Singleton of" + typeof(T).Name).Add<T>();
}
