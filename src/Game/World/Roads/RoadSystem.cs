using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.World.Roads;

/// <summary>Hands the road graph of its scene to the traffic.</summary>
public sealed class RoadSystem(IReadOnlyList<Road> roads, IReadOnlyList<RoadConnector> connectors) : Component, IRoadSystem
{
    private readonly Dictionary<Road, RoadConnector> _connectors = connectors.ToDictionary(connector => connector.Input);

    public IReadOnlyList<Road> Roads { get; } = roads;

    public IReadOnlyList<RoadConnector> Connectors { get; } = connectors;

    /// <summary>A scene that is only looked at has no services.</summary>
    [Inject]
    public void Construct(IRoadsSystemService? roadsSystemService = null) => roadsSystemService?.ActivateRoads(this);

    public RoadConnector? GetConnector(Road road) => _connectors.GetValueOrDefault(road);
}
