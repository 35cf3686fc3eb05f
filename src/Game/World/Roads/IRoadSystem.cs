namespace Skyline.World.Roads;

/// <summary>A scene's road graph. Masks refer to its roads and connectors by their position in these lists.</summary>
public interface IRoadSystem
{
    IReadOnlyList<Road> Roads { get; }

    IReadOnlyList<RoadConnector> Connectors { get; }

    RoadConnector? GetConnector(Road road);
}
