namespace Skyline.Missions.Phases;

/// <summary>Holds the current level's spawn points.</summary>
public sealed class SpawnPointsManager : ISpawnPointsProvider, ISpawnPointsStorage
{
    private readonly Dictionary<SpawnPointId, ISpawnPoint> _points = [];

    public void Add(ISpawnPoint point) => _points[point.Id] = point;

    public void Clear() => _points.Clear();

    public ISpawnPoint Get(SpawnPointId id) =>
        _points.GetValueOrDefault(id) ?? throw new ArgumentException($"The level has no place '{id}'.");

    public ISpawnPoint GetRandom() => _points.Values.ElementAt(Random.Shared.Next(_points.Count));
}
