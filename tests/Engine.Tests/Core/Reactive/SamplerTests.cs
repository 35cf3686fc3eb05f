/*
 * Checks the polled subscriptions of a reactive property, which compare the value once per frame
 * or step instead of reporting each change, so a value that is replaced between two looks is never
 * heard.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Core.Reactive;

public sealed class SamplerTests : GameTest
{
    private readonly ReactiveProperty<int> _property = new(1);
    private readonly List<int> _heard = [];

    [Theory]
    [InlineData(false, new[] { 1, 3 })]
    [InlineData(true, new[] { 3 })]
    public void Compares_once_a_frame_from_the_next_frame_on(bool changesOnly, int[] expected)
    {
        var isWatched = false;
        Game.On(FramePhase.Input, () =>
        {
            if (!isWatched)
            {
                isWatched = true;
                // Subscribing in the middle of frame 1 must stay silent until frame 2. That look
                // reports 1, or with changesOnly merely remembers it; frame 3 reports 3.
                _property.SubscribeEachFrame(_heard.Add, changesOnly);
            }
        });

        Frames(1, 0.01f);
        Assert.Empty(_heard);

        Frames(1, 0.01f);
        _property.Value = 2;
        _property.Value = 3;
        Frames(1, 0.01f);
        Frames(1, 0.01f);
        Assert.Equal(expected, _heard);
    }

    [Fact]
    public void Compares_once_a_step_and_not_after_its_end()
    {
        var subscription = _property.SubscribeEachStep(_heard.Add);
        Frames(1, 0.001f);
        Assert.Empty(_heard);

        // The frame holds several steps, yet the unchanged 1 is heard once.
        Frames(1, 0.1f);
        subscription.Dispose();
        _property.Value = 2;
        Frames(1, 0.1f);
        Assert.Equal([1], _heard);
    }
}
