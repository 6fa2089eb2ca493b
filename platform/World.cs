using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Zintaro.Platform;

/// <summary>One running game: its clock, random numbers, objects, sounds, input and stored state, and whatever the projects above register.</summary>
/// <remarks>Everything that changes belongs to a world, so that several can run side by side, each on a thread of its own.</remarks>
public sealed class World : IDisposable
{
    [ThreadStatic, ProcessWide("Each thread knows the one world that it runs.")]
    static World? _current;

    readonly World? _outer;
    object?[] _services = new object?[64];
    Refusal? _refusal;

    public World(WorldOptions? options = null)
    {
        Options = options ?? new WorldOptions();
        _outer = _current;
        _current = this;

        Log = new Log();
        Clock = new Clock(Options.FollowsCalendar);
        Random = new Rng(Options.Seed);
        Sparkle = new Rng(Options.Seed ^ 0x5EED);
        Files = new Files(Options, Refuse);
        Preferences = new Preferences(Files, Log);
        Threads = new Threads(Log);
        Routines = new Routines(this);
        Scenes = new Scenes(this);
        Motion = new Motion(this);
        Templates = new Templates(Log);
        Clips = new Clips(this);
        Drawing = new Drawing(this);
        Widgets = new Widgets(this);
        Sounds = new Sounds(Log) { Library = name => Get<SoundLibrary>().Find(name) };
    }

    /// <summary>The world that this thread runs.</summary>
    public static World Current => _current ?? ThrowNoWorld();

    public static bool HasCurrent => _current is not null;

    public WorldOptions Options { get; }
    public Log Log { get; }
    public Clock Clock { get; }

    /// <summary>Decides what the rules of the game leave to chance.</summary>
    public Rng Random { get; }

    /// <summary>Decides what is only seen or heard, so that a spark never changes a jewel.</summary>
    public Rng Sparkle { get; }

    public Files Files { get; }
    public Preferences Preferences { get; }
    public Threads Threads { get; }
    public Routines Routines { get; }
    public Scenes Scenes { get; }
    public Motion Motion { get; }
    public Areas Areas { get; } = new();
    public Templates Templates { get; }
    public Clips Clips { get; }
    public Device Device { get; } = new();
    public Input Input { get; } = new();
    public Sounds Sounds { get; }
    public Drawing Drawing { get; }
    public Widgets Widgets { get; }

    internal bool IsStepping { get; private set; }

    /// <summary>Whether the game asked to end: its host closes it after this step.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Why the game can't go on; its host tells the player.</summary>
    public Refusal? Refusal => _refusal;

    /// <summary>Called once a step, after routines and motion and before the late updates.</summary>
    public event Action? Tick;

    /// <summary>The one instance of <typeparamref name="T"/> in this world, made when it is first asked for.</summary>
    /// <remarks>Inlined, it is one read of an array; as a call it looks the type up first, and that was a fifth of a step.</remarks>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public T Get<T>() where T : class, new() => Find<T>() ?? Make<T>();

    /// <summary>The instance of <typeparamref name="T"/> if one was asked for before.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public T? Find<T>() where T : class => Slot<T>.Index < _services.Length ? Unsafe.As<T>(_services[Slot<T>.Index]) : null;

    /// <summary>Puts <paramref name="service"/> in the place of this world's instance of <typeparamref name="T"/>; null forgets it.</summary>
    public void Set<T>(T? service) where T : class => Keep(Slot<T>.Index, service);

    /// <summary>Runs one step of 1/60 s.</summary>
    public void Step()
    {
        IsStepping = true;
        Clock.Advance();
        Threads.Deliver();
        Input.Advance();
        Sounds.Advance();
        Widgets.Advance();
        Scenes.Start();
        if (!Clock.Stopped)
        {
            Scenes.FixedStep();
            Routines.Resume(WaitKind.FixedStep);
            Areas.Advance();
        }

        Scenes.Update();
        Routines.Resume(WaitKind.Frame);
        Motion.Advance();
        foreach (var call in Delegate.EnumerateInvocationList(Tick))
            Guarded(call);
        Scenes.LateStep();
        Routines.Resume(WaitKind.EndOfFrame);
        Scenes.Sweep();
        IsStepping = false;
        Scenes.OpenNext();
        Widgets.Settle();
    }

    /// <summary>Ends the game, as closing its window does.</summary>
    public void End() => IsOver = true;

    /// <summary>Ends the game, and saves nothing from now on: what it still does is not to be trusted. Any thread may ask; the first reason counts.</summary>
    public void Refuse(Refusal refusal)
    {
        if (Interlocked.CompareExchange(ref _refusal, refusal, null) is not null)
            return;
        Preferences.Seal();
        End();
        Log.Error(refusal.Sentence);
    }

    /// <summary>Runs the game without a window, as fast as it can, until it ends itself.</summary>
    public void RunToEnd()
    {
        while (!IsOver)
            Step();
        Scenes.Quit();
    }

    /// <summary>Runs as many steps as fit into <paramref name="seconds"/>, whether the game is stopped or not.</summary>
    public void Run(double seconds)
    {
        var end = Clock.UnscaledNow + seconds;
        while (Clock.UnscaledNow < end)
            Step();
    }

    /// <summary>Steps until <paramref name="done"/> holds; false when it does not within <paramref name="atMost"/> seconds.</summary>
    public bool RunUntil(Func<bool> done, double atMost = 60)
    {
        var end = Clock.UnscaledNow + atMost;
        while (!done())
        {
            if (Clock.UnscaledNow >= end)
                return false;
            Step();
        }

        return true;
    }

    /// <summary>Runs <paramref name="call"/>; an exception ends this call only and is logged.</summary>
    public void Guarded(Action? call, string? who = null)
    {
        try
        {
            call?.Invoke();
        }
        catch (Exception e)
        {
            Log.Exception(e, who);
        }
    }

    public void Dispose()
    {
        Scenes.Clear();
        Log.Deliver();
        foreach (var service in _services)
            (service as IDisposable)?.Dispose();
        Preferences.Dispose();
        Files.Dispose();
        if (_current == this)
            _current = _outer;
    }

    /// <summary>Apart from <see cref="Current"/>, which would not be inlined with a throw in it.</summary>
    [DoesNotReturn]
    static World ThrowNoWorld() => throw new InvalidOperationException("This thread runs no world.");

    T Make<T>() where T : class, new() => (T)Keep(Slot<T>.Index, new T());

    object Keep(int slot, object? service)
    {
        if (slot >= _services.Length)
            Array.Resize(ref _services, Math.Max(slot + 1, _services.Length * 2));
        return (_services[slot] = service)!;
    }

    static class Slot<T>
    {
        public static readonly int Index = Slots.Next();
    }

    static class Slots
    {
        [ProcessWide("Numbers the types that worlds hold; the numbers mean the same in all of them.")]
        static int _count;

        public static int Next() => Interlocked.Increment(ref _count) - 1;
    }
}
