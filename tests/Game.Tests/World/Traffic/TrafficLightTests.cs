/*
 * Checks the timing of traffic lights on a manual clock. The fixture supplies both durations, and
 * Add builds a light with one barrier. SynchronizeLights starts the cycle once the lights exist,
 * and Play advances it in frames of 0.05 s.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;
using Skyline.World.TrafficLights;
using static Skyline.World.TrafficLights.TrafficLightState;

namespace Skyline.Tests.World.Traffic;

public sealed class TrafficLightTests : ITrafficLightConfigurations, IDisposable
{
    private readonly Runtime _runtime = new(new ManualTimeSource());
    private readonly TrafficLightService _lights = new();

    public float StopDuration => 10f;

    public float PrepareDuration => 3f;

    public void Dispose() => _runtime.Dispose();

    /// <summary>
    /// The first group has Wait from 0 to 3 s, Move to 13, Wait to 16, Stop to 26, Wait to 29 and
    /// then Move again, so 30 s is in its second green. The other group has Move and Stop swapped.
    /// </summary>
    [Theory]
    [InlineData(2, Wait, Wait)]
    [InlineData(4, Move, Stop)]
    [InlineData(14, Wait, Wait)]
    [InlineData(17, Stop, Move)]
    [InlineData(30, Move, Stop)]
    public void Two_groups_take_turns_and_only_green_lowers_the_barrier(int seconds, TrafficLightState first, TrafficLightState second)
    {
        TrafficLightController[] groups = [Add(isStopSignalFirst: true), Add(isStopSignalFirst: false)];
        _lights.SynchronizeLights();
        Play(seconds);

        Assert.Equal([first, second], groups.Select(light => light.State));
        // The barrier stays up during Wait too.
        Assert.Equal([first != Move, second != Move], groups.Select(light => light.StopObjects[0].IsActive));
    }

    [Fact]
    public void A_forced_state_holds_until_the_next_synchronization()
    {
        var light = Add(isStopSignalFirst: true);
        _lights.SynchronizeLights();
        _lights.SetAllSignals(Stop);
        Play(seconds: 20);
        Assert.Equal(Stop, light.State);

        _lights.SynchronizeLights();
        // The cycle starts over, so 4 s is just past the 3 s of Wait.
        Play(seconds: 4);
        Assert.Equal(Move, light.State);
    }

    private TrafficLightController Add(bool isStopSignalFirst)
    {
        var root = new SceneObject("Light");
        var light = root.Add(new TrafficLightController
        {
            IsStopSignalFirst = isStopSignalFirst, StopObjects = [new SceneObject("Barrier", root)], SignalSet = [],
        });
        light.Construct(this, _lights);
        _runtime.Scenes.Add(root);
        return light;
    }

    private void Play(int seconds)
    {
        for (var frame = 0; frame < seconds * 20; frame++)
        {
            _runtime.Frame(0.05f);
        }
    }
}
