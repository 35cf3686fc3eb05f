using Skyline.Engine.Core.Injection;

namespace Skyline.World.Crowd;

/// <inheritdoc cref="ICityCrowdUnitFactory"/>
public sealed class CityCrowdUnitFactory(Container container) : ICityCrowdUnitFactory
{
    public CityCrowdUnit Spawn(CityCrowdUnitConfiguration configuration)
    {
        var unit = container.InstantiateTemplate(configuration.UnitPrefab);
        unit.Construct(configuration);
        return unit;
    }
}
