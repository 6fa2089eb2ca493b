namespace Zintaro.Platform;

/// <summary>Something of a thing that can be changed smoothly, such as its place or its colour, as up to four numbers.</summary>
sealed class Trait<T>(Func<T, Vector4> read, Action<T, Vector4> write) where T : class
{
    public Vector4 Read(T thing) => read(thing);

    public void Write(T thing, Vector4 value) => write(thing, value);
}
