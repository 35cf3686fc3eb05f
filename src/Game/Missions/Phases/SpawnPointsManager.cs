using System.Numerics;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Missions.Phases;

/// <summary>Holds the current level's spawn points.</summary>
public sealed class SpawnPointsManager : ISpawnPointsProvider, ISpawnPointsStorage
{
    private readonly Dictionary<SpawnPointId, ISpawnPoint> _points = [];

    private IEnumerable<ISpawnPoint> Open => _points.Values.Where(static point => !point.IsInsideLocker);

    public void Add(ISpawnPoint point) => _points.Add(point.Id, point);

    public void Remove(SpawnPointId id) => _points.Remove(id);

    public void Clear() => _points.Clear();

    public ISpawnPoint Get(SpawnPointId id) =>
        _points.GetValueOrDefault(id) ?? throw new InvalidOperationException($"Spawn point with id {id} is not found.");

    public ISpawnPoint GetRandom() => OrThrow(Open.SelectRandom(RandomServiceProvider.GetDefault()));

    public ISpawnPoint GetClosest(Vector3 position) => OrThrow(Open.MinBy(point => Vector3.DistanceSquared(point.Position, position)));

    private static ISpawnPoint OrThrow(ISpawnPoint? point) =>
        point ?? throw new InvalidOperationException("There is no spawn point outside the locked districts.");
}
