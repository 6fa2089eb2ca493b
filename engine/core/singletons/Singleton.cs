using System.Runtime.CompilerServices;

namespace VoZurovaRevevo.Core;

/// <summary>A plain service of which each world has one, made when it is first used.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    public static T Instance
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => World.Current.Get<T>();
    }
}
