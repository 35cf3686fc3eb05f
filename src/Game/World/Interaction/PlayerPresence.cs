using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.World.Interaction;

/// <summary>Tracks whether the player stands in an interaction zone, and announces entering and leaving.</summary>
internal sealed class PlayerPresence : IDisposable
{
    private readonly IInteractableObject _owner;
    private readonly SignalBus _signalBus;
    private readonly IPlayerProvider _playerProvider;
    private IUnit? _unitInside;

    public PlayerPresence(IInteractableObject owner, SignalBus signalBus, IPlayerProvider playerProvider)
    {
        (_owner, _signalBus, _playerProvider) = (owner, signalBus, playerProvider);
        playerProvider.OnSpawnPlayer += OnPlayerSpawned;
    }

    public void Enter(SceneObject other)
    {
        if (other.Get<IUnit>() is { Team: UnitType.Player, State.InBattle.Value: false } unit)
        {
            _unitInside = unit;
            _signalBus.Fire(new UnitEnterToInteractionZoneSignal(unit, _owner));
        }
    }

    public void Exit(SceneObject other)
    {
        if (_unitInside is not null && other.Get<IUnit>() == _unitInside)
        {
            Leave();
        }
    }

    /// <summary>Also for a zone that is switched off or destroyed, which raises no trigger exit.</summary>
    public void Leave()
    {
        if (_unitInside is { } unit)
        {
            _unitInside = null;
            _signalBus.Fire(new UnitLeaveInteractionZoneSignal(unit, _owner));
        }
    }

    public void Dispose() => _playerProvider.OnSpawnPlayer -= OnPlayerSpawned;

    // A new hero who stands in the zone enters it with the next physics step.
    private void OnPlayerSpawned(IUnit player) => Leave();
}
