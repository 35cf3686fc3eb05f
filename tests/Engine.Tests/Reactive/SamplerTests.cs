/*
 * Checks that sampled subscriptions to a reactive property compare its value once per frame or per
 * step, and so miss values that were overwritten in between. A manually driven runtime makes each
 * frame's length exact, and the values heard are collected in one list.
 */
using Skyline.Engine.Reactive;
using Skyline.Engine.Running;
using Skyline.Engine.Time;

namespace Skyline.Engine.Tests.Reactive;

public sealed class SamplerTests : IDisposable
{
    private readonly Runtime _runtime = new(new ManualTimeSource());
    private readonly ReactiveProperty<int> _property = new(1);
    private readonly List<int> _heard = [];

    public void Dispose() => _runtime.Dispose();

    [Theory]
    [InlineData(false, new[] { 1, 3 })]
    [InlineData(true, new[] { 3 })]
    public void Compares_once_a_frame_from_the_next_frame_on(bool changesOnly, int[] expected)
    {
        var isWatched = false;
        _runtime.On(FramePhase.Input, () =>
        {
            if (!isWatched)
            {
                isWatched = true;
                _property.SubscribeEachFrame(_heard.Add, changesOnly);
            }
        });

        // The subscription is made inside this frame, so the first comparison comes in the second
        // one and hears 1, unless only changes count. The 2 is overwritten before the third frame,
        // which hears 3; the fourth hears nothing.
        _runtime.Frame(0.01f);
        Assert.Empty(_heard);

        _runtime.Frame(0.01f);
        _property.Value = 2;
        _property.Value = 3;
        _runtime.Frame(0.01f);
        _runtime.Frame(0.01f);
        Assert.Equal(expected, _heard);
    }

    [Fact]
    public void Compares_once_a_step_and_not_after_its_end()
    {
        var subscription = _property.SubscribeEachStep(_heard.Add);
        // Too short a frame to contain a step.
        _runtime.Frame(0.001f);
        Assert.Empty(_heard);

        _runtime.Frame(0.1f);
        subscription.Dispose();
        _property.Value = 2;
        _runtime.Frame(0.1f);
        Assert.Equal([1], _heard);
    }
}
