using System.Reflection;
using Skyline.Units;
using Skyline.Utilities.Tasks;

namespace Skyline.Tests.Utilities.Tasks;

public sealed class TaskExtensionsTests : GameTest
{
    /// <summary>A unit, and its body, that only know how to fall.</summary>
    private class Faller : DispatchProxy
    {
        public static List<float> Falls { get; } = [];

        protected override object? Invoke(MethodInfo? method, object?[]? arguments)
        {
            if (method?.Name == nameof(IUnitBody.ApplyGravity))
            {
                Falls.Add((float)arguments![0]!);
            }

            return method?.ReturnType == typeof(IUnitBody) ? Create<IUnitBody, Faller>() : null;
        }
    }

    [Fact]
    public void A_task_in_time_keeps_its_outcome_and_a_late_one_goes_on_alone()
    {
        var quick = Game.Tasks.Delay(0.1).TimeoutAfter(TimeSpan.FromSeconds(0.5));
        var broken = Task.FromException(new InvalidOperationException("Broken")).TimeoutAfter(TimeSpan.FromSeconds(0.5));
        var slow = Game.Tasks.Delay(0.6);
        var tooSlow = slow.TimeoutAfter(TimeSpan.FromSeconds(0.5));

        Frames(4, 0.1f);
        Assert.True(quick.IsCompletedSuccessfully);
        Assert.Equal("Broken", broken.Exception?.InnerException?.Message);
        Assert.False(tooSlow.IsCompleted);

        Frames(2, 0.1f);
        var error = Assert.IsType<TimeoutException>(tooSlow.Exception?.InnerException);
        Assert.Equal("The operation has timed out.", error.Message);
        Frames(1, 0.1f);
        Assert.True(slow.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_sequence_waits_for_a_task_whatever_its_end()
    {
        var source = new TaskCompletionSource();
        var waiting = Game.Sequences.Start(source.Task.WaitForTaskComplete());
        Frames(3);
        Assert.True(waiting.IsRunning);

        source.SetException(new InvalidOperationException());
        Frames(1);
        Assert.Equal(Engine.Sequences.SequenceState.Done, waiting.State);
        Assert.False(Game.Sequences.Start(source.Task.WaitForTaskComplete()).IsRunning);
    }

    [Fact]
    public void Gravity_applies_at_once_and_then_once_a_step_while_asked()
    {
        Faller.Falls.Clear();
        var unit = DispatchProxy.Create<IUnit, Faller>();
        Assert.True(unit.ApplyGravityUntil(static () => false).IsCompletedSuccessfully);
        Assert.Empty(Faller.Falls);

        var asked = 0;
        var falling = unit.ApplyGravityUntil(() => asked++ < 3);
        Assert.Single(Faller.Falls);
        Frames(1, 0.1f);

        Assert.True(falling.IsCompletedSuccessfully);
        Assert.Equal([FrameTime, FrameTime, FrameTime], Faller.Falls);
    }
}
