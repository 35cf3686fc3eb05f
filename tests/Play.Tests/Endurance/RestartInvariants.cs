using Skyline.Combat.Projectiles;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow;
using Skyline.Skills.Combat.Throws;
using Skyline.TestSupport;
using Skyline.World.Cars;

namespace Skyline.Play.Tests.Endurance;

/// <summary>What holds for a mission that is tried again: nothing of the last try is still there.</summary>
internal sealed class RestartInvariants : IDisposable
{
    private readonly GameDriver _game;
    private readonly FaultList _faults;
    private readonly IDisposable _subscription;
    private Component[] _old = [];
    private double _end;

    public RestartInvariants(GameDriver game, FaultList faults)
    {
        _game = game;
        _faults = faults;
        _subscription = game.Service<SignalBus>().Subscribe<MissionRestartSignal>(Remember);
    }

    public void Check()
    {
        // What has gone may come back out of its pool.
        _old = Array.FindAll(_old, static thing => thing is { IsAlive: true, Object.IsActiveInScene: true });
        if (Runtime.Current.Clock.GameTime > _end)
        {
            foreach (var thing in _old)
            {
                _faults.Note($"A {thing.GetType().Name} survives a restart", $"{thing.Object.Position:0.0}");
            }

            _old = [];
        }
    }

    public void Dispose() => _subscription.Dispose();

    private void Remember()
    {
        var (scenes, traffic) = (Runtime.Current.Scenes, _game.Service<ICarTrafficService>());
        _old =
        [
            .. scenes.FindAll<Projectile>(), .. scenes.FindAll<PoisonField>(),
            .. traffic.TrafficCars.Where(static car => car.State.IsCrashed).OfType<CarController>(),
        ];
        _end = Runtime.Current.Clock.GameTime + 3;
    }
}
