namespace Skyline.World.Crowd;

/// <summary>Owns the pedestrians who walk the city.</summary>
public interface ICityCrowdService
{
    IReadOnlyList<CityCrowdUnit> Units { get; }

    void Clear();

    void PreCreateUnits(int amount);

    /// <summary>Places a pedestrian at a fraction of the way; with <paramref name="direction"/> it then walks against the links.</summary>
    CityCrowdUnit Spawn(CityCrowdWaypoint previous, CityCrowdWaypoint? next, float position, bool direction);

    void Remove(CityCrowdUnit unit);
}
