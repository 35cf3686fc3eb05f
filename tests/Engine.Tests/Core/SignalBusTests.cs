/*
 * Checks how a signal bus delivers signals: in which order, to whom while handlers come and go,
 * what happens to errors, and how a child bus shares signals with its parent. A kind must be
 * declared before it is fired, so the constructor declares Hit for all tests, while Alarm stays
 * undeclared until a test needs it. The handlers write into one list, whose order is the order of
 * delivery.
 */
using Skyline.Engine.Core.Signals;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Core;

public class SignalBusTests
{
    private readonly record struct Hit(int Damage);

    private readonly record struct Alarm;

    private readonly SignalBus _bus = new();
    private readonly List<string> _heard = [];

    public SignalBusTests() => _bus.Declare<Hit>();

    [Fact]
    public void Handlers_run_in_order_of_subscription_with_and_without_the_record()
    {
        _bus.Subscribe<Hit>(hit => _heard.Add($"a{hit.Damage}"));
        _bus.Subscribe<Hit>(HearPlain);
        _bus.Subscribe<Hit>(HearRecord);

        _bus.Fire(new Hit(3));
        _bus.Unsubscribe<Hit>(HearPlain);
        // Unsubscribing a handler that is already gone must do nothing.
        _bus.Unsubscribe<Hit>(HearPlain);
        _bus.Unsubscribe<Hit>(HearRecord);
        _bus.Fire(new Hit(4));

        Assert.Equal(["a3", "plain", "record3", "a4"], _heard);
    }

    [Fact]
    public void Disposing_a_subscription_ends_that_one_only()
    {
        var first = _bus.Subscribe<Hit>(HearPlain);
        // Disposes again at the second signal. That must not touch the other subscription of the
        // same method, so one "plain" remains after the dash.
        _bus.Subscribe<Hit>(_ => first.Dispose());
        _bus.Subscribe<Hit>(HearPlain);
        var last = _bus.Subscribe<Hit>(HearRecord);

        _bus.Fire(new Hit(1));
        _heard.Add("-");
        last.Dispose();
        _bus.Fire(new Hit(2));

        Assert.Equal(["plain", "plain", "record1", "-", "plain"], _heard);
    }

    [Fact]
    public void Handlers_removed_during_dispatch_are_skipped_and_added_ones_get_the_next_signal()
    {
        _bus.Subscribe<Hit>(hit =>
        {
            _heard.Add($"a{hit.Damage}");
            _bus.Unsubscribe<Hit>(HearRecord);
            // Subscribes just once, so the second signal brings a single "plain".
            if (hit.Damage == 1)
            {
                _bus.Subscribe<Hit>(HearPlain);
            }
        });
        _bus.Subscribe<Hit>(HearRecord);

        _bus.Fire(new Hit(1));
        Assert.Equal(["a1"], _heard);

        _bus.Fire(new Hit(2));
        Assert.Equal(["a1", "a2", "plain"], _heard);
    }

    [Fact]
    public void After_an_error_the_others_still_run_and_the_first_one_reaches_the_sender()
    {
        using var log = new LogLines();
        var first = new InvalidOperationException("first");
        _bus.Subscribe<Hit>(_ => throw first);
        _bus.Subscribe<Hit>(_ => throw new InvalidOperationException("second"));
        _bus.Subscribe<Hit>(HearRecord);

        // The sender can receive only one exception, so the second goes to the log and neither is
        // lost.
        Assert.Same(first, Assert.Throws<InvalidOperationException>(() => _bus.Fire(new Hit(1))));
        Assert.Equal(["record1"], _heard);
        Assert.Contains("second", Assert.Single(log));
    }

    [Fact]
    public void A_child_keeps_its_own_kinds_and_passes_all_others_to_its_parent()
    {
        _bus.Declare<Alarm>();
        var child = new SignalBus(_bus);
        var sibling = new SignalBus(_bus);
        // With its own declaration the child is cut off from the parent for Hit: signals 1 and 2
        // stay outside and only 3 is heard. Alarm is not declared here, so the child's
        // subscription lands at the parent, where the sibling's signal arrives too.
        child.Declare<Hit>();
        child.Subscribe<Hit>(HearRecord);
        child.Subscribe<Alarm>(HearPlain);

        _bus.Fire(new Hit(1));
        sibling.Fire(new Hit(2));
        child.Fire(new Hit(3));
        sibling.Fire(new Alarm());

        Assert.Equal(["record3", "plain"], _heard);
    }

    [Fact]
    public void Reports_undeclared_duplicate_and_unhandled_signals()
    {
        using var log = new LogLines();
        Assert.Contains("Alarm", Assert.Throws<InvalidOperationException>(() => _bus.Fire(new Alarm())).Message);

        _bus.Declare<Alarm>(mustBeHeard: true);
        Assert.Throws<InvalidOperationException>(() => _bus.Declare<Alarm>());

        // Nobody listens to either kind, but only the one declared with mustBeHeard leaves a
        // warning.
        _bus.Fire(new Hit(1));
        Assert.Empty(log);

        _bus.Fire(new Alarm());
        Assert.StartsWith("Warning", Assert.Single(log));
    }

    [Fact]
    public void Firing_allocates_nothing()
    {
        var sum = 0;
        _bus.Subscribe<Hit>(hit => sum += hit.Damage);
        var child = new SignalBus(_bus);

        Assert.Equal(0, Garbage.Of(() => child.Fire(new Hit(1))));
        // Each signal adds 1, so this proves that the measured calls did reach the handler through
        // the parent.
        Assert.InRange(sum, 2, int.MaxValue);
    }

    private void HearPlain() => _heard.Add("plain");

    private void HearRecord(Hit hit) => _heard.Add($"record{hit.Damage}");
}
