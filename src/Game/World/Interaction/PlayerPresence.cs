using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.World.Interaction;

/// <summary>
/// Tracks whether the player stands in an interaction zone, and announces entering and leaving. Whoever comes in fighting enters once the
/// fight is over.
/// </summary>
internal sealed class PlayerPresence : IDisposable
{
    private readonly IInteractableObject _owner;
    private readonly SignalBus _signalBus;
    private readonly IPlayerProvider _playerProvider;
    private IUnit? _unitInside;
    private IDisposable? _battle;
    private bool _isAnnounced;

    public PlayerPresence(IInteractableObject owner, SignalBus signalBus, IPlayerProvider playerProvider)
    {
        _owner = owner;
        _signalBus = signalBus;
        _playerProvider = playerProvider;
        playerProvider.OnSpawnPlayer += OnPlayerSpawned;
    }

    public void Enter(SceneObject other)
    {
        if (other.Get<IUnit>() is { Team: UnitType.Player } unit)
        {
            Leave();
            _unitInside = unit;
            _battle = unit.State.InBattle.Subscribe(OnBattleChanged);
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
        _battle?.Dispose();
        _battle = null;
        var (unit, wasAnnounced) = (_unitInside, _isAnnounced);
        _unitInside = null;
        _isAnnounced = false;
        if (wasAnnounced)
        {
            _signalBus.Fire(new UnitLeaveInteractionZoneSignal(unit!, _owner));
        }
    }

    public void Dispose()
    {
        _battle?.Dispose();
        _playerProvider.OnSpawnPlayer -= OnPlayerSpawned;
    }

    // A new hero who stands in the zone enters it with the next physics step.
    private void OnPlayerSpawned(IUnit player) => Leave();

    private void OnBattleChanged(bool isInBattle)
    {
        if (!isInBattle && !_isAnnounced)
        {
            _isAnnounced = true;
            _signalBus.Fire(new UnitEnterToInteractionZoneSignal(_unitInside!, _owner));
        }
    }
}
