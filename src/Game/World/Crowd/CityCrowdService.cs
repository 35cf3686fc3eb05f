using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Units.Player;

namespace Skyline.World.Crowd;

/// <summary>Places pooled pedestrians, and updates half of them each frame.</summary>
public sealed class CityCrowdService(IPlayerProvider playerProvider, ICityCrowdPool pool) : ICityCrowdService, ITick
{
    private readonly List<CityCrowdUnit> _units = [];

    public IReadOnlyList<CityCrowdUnit> Units => _units;

    public void Tick()
    {
        for (var i = (int)(Runtime.Current.Clock.Frame % 2); i < _units.Count; i += 2)
        {
            _units[i].OnUpdate();
        }
    }

    public void Clear()
    {
        while (_units.Count > 0)
        {
            Remove(_units[^1]);
        }
    }

    public void PreCreateUnits(int amount) => pool.PreCreate(amount);

    public CityCrowdUnit Spawn(CityCrowdWaypoint previous, CityCrowdWaypoint? next, float position, bool direction)
    {
        var unit = pool.Retrieve();
        unit.Initialize(previous, next, position, direction, playerProvider);
        _units.Add(unit);
        return unit;
    }

    public void Remove(CityCrowdUnit unit)
    {
        _units.Remove(unit);
        pool.Return(unit);
    }
}
