namespace Zintaro.Tests;

public sealed class EventSystemTests
{
    const string Name = "EVENT_TEST";

    readonly List<object?> _got = [];

    void Take(string cmd, object? param) => _got.Add(param);

    [Fact]
    public void A_list_of_one_arrives_as_its_element_and_any_other_as_it_is()
    {
        using var test = new TestWorld();
        var bus = EventSystem.Instance;
        bus.RegisterEventHandle(Name, Take);
        object?[] pair = [1, 2], one = [7];

        bus.PushEvent(Name);
        bus.PushEvent(Name, one);
        bus.PushEvent(Name, 3);
        bus.PushEvent(Name, pair);
        bus.PushEvent(Name, null);
        test.World.Step();
        bus.PushSynchronizationEvent(Name);
        bus.PushDelayEvent(Name, one);
        test.World.Step();

        Assert.Equal(["", 7, 3, pair, null, Array.Empty<object>(), one], _got);
    }

    [Fact]
    public void A_component_hears_nothing_in_the_step_in_which_it_is_destroyed()
    {
        using var test = new TestWorld();
        var bus = EventSystem.Instance;
        var window = new SceneObject();
        bus.RegisterEventHandle(Name, (_, _) => window.Destroy());
        var listener = new SceneObject("part", window).Add<Listener>();
        bus.RegisterEventHandle(Name, Take);

        bus.PushSynchronizationEvent(Name, 1);
        bus.PushDelayEvent(Name, 2);
        bus.PushEvent(Name, 3);
        test.World.Step();

        Assert.Equal(0, listener.Heard);
        Assert.Equal([1, 2, 3], _got);
    }

    [Fact]
    public void Whoever_listens_when_the_event_arrives_gets_it_once()
    {
        using var test = new TestWorld();
        var bus = EventSystem.Instance;
        bus.PushEvent(Name, "before anyone knows the name");
        bus.RegisterEventHandle(Name, Forget);
        bus.PushEvent(Name, "x");
        bus.RegisterEventHandle(Name, Take);
        bus.RegisterEventHandle(Name, Take);
        bus.UnRegistEventHandle(Name, Forget);
        test.World.Step();
        Assert.Equal(["x"], _got);

        bus.UnRegistEventHandle(Name, Take);
        bus.PushEvent(Name, "y");
        test.World.Step();
        Assert.Equal(["x"], _got);

        static void Forget(string cmd, object? param) => Assert.Fail("It no longer listens.");
    }

    [Fact]
    public void What_a_handler_raises_follows_in_the_same_tick()
    {
        using var test = new TestWorld();
        var bus = EventSystem.Instance;
        bus.RegisterEventHandle(Name, Take);
        bus.RegisterEventHandle("EVENT_FIRST", (_, _) => bus.PushEvent(Name, "answer"));
        bus.PushEvent("EVENT_FIRST");
        bus.PushEvent(Name, "second");
        test.World.Step();
        Assert.Equal(["second", "answer"], _got);
    }

    [Fact]
    public void One_delayed_event_leaves_per_tick_and_one_waits_per_name()
    {
        using var test = new TestWorld();
        var bus = EventSystem.Instance;
        foreach (var name in (string[])["a", "b", "c"])
        {
            // While an event is delivered it still counts as waiting, so raising it again does nothing.
            bus.RegisterEventHandle(name, (cmd, _) => bus.PushDelayEvent(cmd, "again"));
            bus.RegisterEventHandle(name, Take);
            bus.PushDelayEvent(name, name + 1);
            bus.PushDelayEvent(name, name + 2);
        }

        test.World.Step();
        Assert.Equal(["a1"], _got);
        test.World.Run(1);
        Assert.Equal(["a1", "b1", "c1"], _got);
    }

    [Fact]
    public void A_handler_that_throws_costs_only_its_own_event()
    {
        using var test = new TestWorld();
        var bus = EventSystem.Instance;
        bus.RegisterEventHandle("EVENT_BAD", (_, _) => throw new InvalidOperationException("bad"));
        bus.RegisterEventHandle(Name, Take);
        bus.PushEvent("EVENT_BAD");
        bus.PushEvent(Name, "paid item");
        test.World.Step();

        Assert.Equal(["paid item"], _got);
        Assert.Contains("EVENT_BAD", Assert.Single(test.World.Log.Faults).Text);
        Errors.Expect("EVENT_BAD");
        Assert.Throws<InvalidOperationException>(() => bus.PushSynchronizationEvent("EVENT_BAD"));
    }

    [Fact]
    public void Two_handlers_that_answer_each_other_do_not_stop_the_world()
    {
        using var test = new TestWorld();
        Errors.Expect("events in one tick");
        var bus = EventSystem.Instance;
        bus.RegisterEventHandle("ping", (_, _) => bus.PushEvent("pong"));
        bus.RegisterEventHandle("pong", (_, _) => bus.PushEvent("ping"));
        bus.RegisterEventHandle(Name, Take);
        bus.PushEvent("ping");
        test.World.Step();
        Assert.Contains(test.Lines, line => line.Level == LogLevel.Error);

        bus.PushEvent(Name, "still heard");
        test.World.Step();
        Assert.Equal(["still heard"], _got);
        Assert.Equal(2, test.Lines.Count(line => line.Level == LogLevel.Error));
    }

    [Fact]
    public void Events_that_do_not_fit_into_one_tick_keep_their_order()
    {
        const int count = 100_005;
        using var test = new TestWorld();
        var bus = EventSystem.Instance;
        bus.RegisterEventHandle(Name, Take);
        for (var i = 0; i < count; i++)
            bus.PushEvent(Name, i);
        test.World.Step();
        Errors.Expect("events in one tick");
        test.World.Step();
        Assert.Equal(Enumerable.Range(0, count), _got.Cast<int>());
    }

    [Fact]
    public void Raising_an_event_and_reading_a_tunable_allocate_nothing()
    {
        using var test = new TestWorld();
        var bus = EventSystem.Instance;
        bus.RegisterEventHandle(Name, static (_, _) => { });
        var config = Engine.Instance.engineConfig;
        object payload = 7;
        Raise();

        var before = GC.GetAllocatedBytesForCurrentThread();
        Raise();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Raise()
        {
            for (var i = 0; i < 1000; i++)
            {
                bus.PushEvent(Name, payload);
                bus.PushSynchronizationEvent(Name);
                config.Get(Tunables.minJewelType);
            }

            bus.Tick();
        }
    }

    sealed class Listener : Component
    {
        public int Heard { get; private set; }

        protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(Name, Hear);

        protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(Name, Hear);

        void Hear(string cmd, object? param) => Heard++;
    }
}
