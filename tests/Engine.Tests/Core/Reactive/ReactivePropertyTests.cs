/*
 * Checks when a reactive property calls its subscribers, above all when one of them sets the
 * value, fails or is disposed in the middle of a dispatch. Subscribing calls the handler at once
 * with the current value, so tests clear the list before the part they check.
 */
using Skyline.Engine.Core.Reactive;

namespace Skyline.Engine.Tests.Core.Reactive;

public class ReactivePropertyTests
{
    private readonly ReactiveProperty<int> _property = new(1);
    private readonly List<string> _heard = [];

    [Fact]
    public void Emits_the_current_value_then_only_changes_unless_forced()
    {
        var subscription = Hear("a");
        _property.Value = 1;
        _property.Value = 2;
        _property.SetAndNotify(2);
        subscription.Dispose();
        _property.Value = 3;

        Assert.Equal(["a1", "a2", "a2"], _heard);
    }

    [Fact]
    public void The_last_call_of_each_subscriber_carries_the_value_that_another_one_set()
    {
        Hear("a");
        // Setting 9 gives a9, then this handler sets 5, and the inner dispatch brings a5 and b5.
        // The outer one must then stop, or b would end on the outdated 9.
        _property.Subscribe(value => _property.Value = Math.Min(value, 5));
        Hear("b");
        _heard.Clear();

        _property.Value = 9;

        Assert.Equal(["a9", "a5", "b5"], _heard);
    }

    [Fact]
    public void An_interrupted_forced_notification_still_reaches_everybody()
    {
        var isBouncing = false;
        _property.Subscribe(value =>
        {
            if (isBouncing && value == 1)
            {
                isBouncing = false;
                // The value ends at 1 again, so comparing values alone would not reveal that the
                // outer dispatch was interrupted.
                _property.Value = 2;
                _property.Value = 1;
            }
        });
        Hear("b");
        _heard.Clear();

        isBouncing = true;
        _property.SetAndNotify(1);

        Assert.Equal(["b2", "b1"], _heard);
    }

    [Fact]
    public void An_error_reaches_the_setter_after_all_others_heard_the_value()
    {
        var error = new InvalidOperationException("no");
        _property.Subscribe(value => _ = value == 2 ? throw error : value);
        Hear("b");

        Assert.Same(error, Assert.Throws<InvalidOperationException>(() => _property.Value = 2));
        Assert.Equal(["b1", "b2"], _heard);
        Assert.Equal(2, _property.Value);
    }

    [Fact]
    public void A_subscriber_that_fails_at_once_is_not_kept()
    {
        Assert.Throws<InvalidOperationException>(() => _property.Subscribe(_ => throw new InvalidOperationException()));

        // Would throw here if the failed subscriber had been kept.
        _property.Value = 2;
    }

    [Fact]
    public void A_subscriber_disposed_during_dispatch_gets_nothing_more()
    {
        IDisposable? second = null;
        // The first call comes during Subscribe, while second is still null.
        _property.Subscribe(_ => second?.Dispose());
        second = Hear("b");

        _property.Value = 2;

        Assert.Equal(["b1"], _heard);
    }

    private IDisposable Hear(string name) => _property.Subscribe(value => _heard.Add($"{name}{value}"));
}
