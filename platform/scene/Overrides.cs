using System.Collections.Concurrent;
using System.Reflection;

namespace Zintaro.Platform;

/// <summary>Knows which of the regular calls a type of component overrides, so that the others cost nothing.</summary>
static class Overrides
{
    [ProcessWide("What a type overrides is the same in all worlds.")]
    static readonly ConcurrentDictionary<Type, Operations> Known = new();

    public static Operations Of(Type type) => Known.GetOrAdd(type, static type =>
        Flag(type, Operations.Step, nameof(Component.OnStep))
        | Flag(type, Operations.FixedStep, nameof(Component.OnFixedStep))
        | Flag(type, Operations.LateStep, nameof(Component.OnLateStep))
        | Flag(type, Operations.SceneLoaded, nameof(Component.OnSceneLoaded), typeof(string))
        | Flag(type, Operations.Paused, nameof(Component.OnPaused), typeof(bool))
        | Flag(type, Operations.Quit, nameof(Component.OnQuit))
        | Flag(type, Operations.Gui, nameof(Component.OnGui), typeof(IDebugGui)));

    static Operations Flag(Type type, Operations operation, string name, params Type[] parameters)
    {
        const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        return type.GetMethod(name, All, parameters)!.DeclaringType == typeof(Component) ? Operations.None : operation;
    }
}
