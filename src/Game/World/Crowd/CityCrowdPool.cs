using Skyline.Utilities.Randomness;

namespace Skyline.World.Crowd;

/// <inheritdoc cref="ICityCrowdPool"/>
public sealed class CityCrowdPool(ICityCrowdUnitFactory factory, CityCrowdConfiguration configuration) : ICityCrowdPool
{
    private readonly Queue<CityCrowdUnit> _pooledUnits = [];

    public void PreCreate(int amount)
    {
        for (var i = 0; i < amount; i++)
        {
            Return(Create());
        }
    }

    public CityCrowdUnit Retrieve()
    {
        var unit = _pooledUnits.TryDequeue(out var pooled) ? pooled : Create();
        unit.Reset();
        unit.Show();
        return unit;
    }

    public void Return(CityCrowdUnit unit)
    {
        unit.Reset();
        unit.Hide();
        if (!_pooledUnits.Contains(unit))
        {
            _pooledUnits.Enqueue(unit);
        }
    }

    private CityCrowdUnit Create() => factory.Spawn(RandomUtility.GetRandom(configuration.Units));
}
