using System.Reflection;

namespace Zintaro.Gallery;

/// <summary>All that the gallery can show: the methods with a <see cref="GallerySceneAttribute"/>, and every template as a window.</summary>
static class GalleryScenes
{
    public static IReadOnlyDictionary<string, Action<World>> All { get; } = Find();

    static Dictionary<string, Action<World>> Find()
    {
        var scenes = Assembly.GetExecutingAssembly().GetTypes()
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Select(method => (method.GetCustomAttribute<GallerySceneAttribute>()?.Name, Method: method))
            .Where(scene => scene.Name is not null)
            .ToDictionary(scene => scene.Name!, scene => scene.Method.CreateDelegate<Action<World>>());
        foreach (var key in Templates.Keys)
            scenes.TryAdd(key, world => Windows.Open(world, key));
        return scenes;
    }
}
