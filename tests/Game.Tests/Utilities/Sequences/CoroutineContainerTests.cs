/*
 * Drives a container that runs queued coroutines one after another and announces completion or a
 * stop. Its events go into the same story as the steps of the Say coroutines, so one string shows
 * the order of both, and Told hands over what was added since it was last asked. Coroutines are
 * queued with Add and begun with TryStart, or go in through Start or AppendAndStart. The first
 * step runs inside the starting call, while later ones need frames.
 */
using System.Collections;
using Skyline.TestSupport;
using Skyline.Utilities.Coroutines;

namespace Skyline.Tests.Utilities.Sequences;

public sealed class CoroutineContainerTests : GameTest
{
    private sealed class Owner : CoroutineRunner;

    private readonly CoroutineContainer _container;

    public CoroutineContainerTests()
    {
        _container = new CoroutineContainer();
        _container.OnComplete += () => Story.Add("complete");
        _container.OnStop += () => Story.Add("stop");
    }

    [Fact]
    public void A_run_works_through_the_queue_in_order_and_completes_once()
    {
        _container.Add(Say("a"));
        _container.Add(Say("b"));
        Assert.False(_container.IsPlaying);

        Assert.True(_container.TryStart());
        // A second start is refused and logged. AppendAndStart on a running container just queues,
        // which is why the log holds a single message at the end.
        Assert.False(_container.TryStart());
        _container.AppendAndStart(Say("c"));
        Assert.Equal("a1", Told());
        Frames(1);
        // When a coroutine finishes, the next one begins in the same frame, so a2 and b1 come
        // together.
        Assert.Equal("a2 b1", Told());
        Frames(5);
        Assert.Equal("b2 c1 c2 complete", Told());

        Assert.False(_container.IsPlaying);
        Assert.Equal(["Attempt to start running routine"], Logged);
    }

    [Fact]
    public void An_empty_run_is_over_before_the_start_returns()
    {
        Assert.True(_container.TryStart());

        Assert.Equal("complete", Told());
        Assert.False(_container.IsPlaying);
    }

    [Fact]
    public void Start_ends_all_else_and_runs_alone()
    {
        _container.Start(Say("a"));
        _container.Add(Say("b"));

        _container.Start(Say("c"));
        Frames(5);

        // The running coroutine is disposed before the stop event is raised, and the queued b is
        // dropped without having begun.
        Assert.Equal("a1 a-end stop c1 c2 complete", Told());
    }

    [Fact]
    public void Stop_empties_the_queue_and_raises_its_event_only_while_running()
    {
        _container.Add(Say("a"));
        // Stopping an idle container raises nothing but still discards a, so the start after it
        // finds an empty queue and completes at once.
        _container.Stop();
        _container.TryStart();
        Assert.Equal("complete", Told());

        _container.Start(Say("b"));
        _container.Stop();
        _container.Stop();
        Frames(5);
        Assert.Equal("b1 b-end stop", Told());
    }

    [Fact]
    public void A_coroutine_can_replace_itself()
    {
        _container.Start(Replace());
        Frames(5);

        Assert.Equal("stop a1 over a2 complete", Told());

        IEnumerator Replace()
        {
            // Lets Start return first, so that the replacement happens inside a frame while this
            // coroutine is the one being run.
            yield return null;
            _container.Start(Say("a"));
            // Replacing does not cut the caller off: it goes on to its next yield and is then
            // never resumed.
            Story.Add("over");
            yield return null;
            Story.Add("never");
        }
    }

    [Fact]
    public void Listeners_can_start_the_next_run()
    {
        _container.OnComplete += StartNext;
        _container.Start(Say("a"));
        Frames(1);
        Assert.True(_container.IsPlaying);
        Frames(5);

        Assert.Equal("a1 a2 complete b1 b2 complete", Told());

        void StartNext()
        {
            // Without unsubscribing first, the end of b would start b again, and so on without
            // end.
            _container.OnComplete -= StartNext;
            _container.Start(Say("b"));
        }
    }

    [Fact]
    public void A_failing_coroutine_ends_the_run_but_leaves_the_container_usable()
    {
        _container.Start(Fail());
        Assert.False(_container.IsPlaying);

        _container.AppendAndStart(Say("a"));
        Frames(5);
        Assert.Equal("a1 a2 complete", Told());

        static IEnumerator Fail()
        {
            // The empty nested enumerator is over at once, so the exception is thrown before Start
            // returns and no frame is needed. Neither event is raised for the failed run.
            yield return Enumerable.Empty<int>().GetEnumerator();
            throw new InvalidOperationException("Broken");
        }
    }

    [Fact]
    public void A_run_ends_silently_with_its_runners_object_and_can_be_begun_anew()
    {
        var owner = Place<Owner>();
        var container = new CoroutineContainer(owner);
        container.OnStop += () => Story.Add("stop");
        container.Start(Say("a"));
        // Deactivating the object disposes the coroutine, but the container is not told: it counts
        // as playing until Stop, which then raises the event.
        owner.Object.IsActive = false;
        Assert.True(container.IsPlaying);
        Assert.Equal("a1 a-end", Told());

        container.Stop();
        container.Add(Say("b"));
        // The start is accepted, yet nothing runs on a disabled object. The message is logged and
        // b stays queued for the start after reactivation.
        Assert.True(container.TryStart());
        Assert.False(container.IsPlaying);
        Assert.Equal(["Attempt to start routine on disabled object"], Logged);

        owner.Object.IsActive = true;
        container.TryStart();
        Assert.Equal("stop b1", Told());
    }

    [Fact]
    public async Task The_common_runner_outlives_scenes_and_is_replaced_when_it_is_gone()
    {
        Game.Scenes.Register("Next", () => []);
        _container.Start(Say("a"));
        var loading = Game.Scenes.LoadAsync("Next");
        // Frames have to run before the await, since nothing else here moves the game on.
        Frames(3);
        await loading;
        Assert.Equal("a1 a2 complete", Told());

        var runner = CoroutineRunnerRoot.Instance;
        runner.Object.Destroy();
        Assert.False(runner.IsExist);
        Assert.NotSame(runner, CoroutineRunnerRoot.Instance);
    }

    /// <summary>
    /// Tells one step, waits a frame and tells another. The finally block also runs after a normal
    /// end, so the flag limits the "-end" entry to a coroutine disposed before its second step.
    /// </summary>
    private IEnumerator Say(string word)
    {
        var isOver = false;
        try
        {
            Story.Add(word + "1");
            yield return null;
            Story.Add(word + "2");
            isOver = true;
        }
        finally
        {
            if (!isOver)
            {
                Story.Add(word + "-end");
            }
        }
    }
}
