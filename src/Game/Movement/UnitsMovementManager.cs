using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Movement;

/// <summary>Moves all units: the player first, then the others from newest to oldest.</summary>
public sealed class UnitsMovementManager : Component
{
    private readonly List<IUnit> _others = [];
    private IUnit? _player;

    [Inject]
    public void Construct(IUnitFactory factory) => factory.OnSpawnUnit += UnitSpawned;

    protected override void OnFrame()
    {
        _player?.Movement.OnUpdate();
        Pass(static movement => movement.OnUpdate());
    }

    protected override void OnLateFrame()
    {
        _player?.Movement.OnLateUpdate();
        Pass(static movement => movement.OnLateUpdate());
    }

    /// <summary>A unit without an animator is removed and ends the pass; the rest move in the next one.</summary>
    private void Pass(Action<IUnitMovement> move)
    {
        for (var i = _others.Count - 1; i >= 0; i--)
        {
            if (!_others[i].Animator.IsExist)
            {
                Remove(i);
                return;
            }

            move(_others[i].Movement);
        }
    }

    private void UnitSpawned(IUnit unit)
    {
        unit.Body.OnUnitDestroyed += UnitDestroyed;
        if (unit.Team != UnitType.Player)
        {
            _others.Add(unit);
            return;
        }

        if (_player is not null)
        {
            _player.Body.OnUnitDestroyed -= UnitDestroyed;
        }

        _player = unit;
    }

    private void UnitDestroyed(IUnit unit)
    {
        if (unit == _player)
        {
            _player = null;
        }
        else if (_others.IndexOf(unit) is >= 0 and var index)
        {
            Remove(index);
        }
    }

    private void Remove(int index)
    {
        _others[index] = _others[^1];
        _others.RemoveAt(_others.Count - 1);
    }
}
