using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.World.Districts;

namespace Skyline.Missions.Phases;

/// <inheritdoc cref="ISpawnPoint"/>
public sealed class SpawnPoint : Component, ISpawnPoint
{
    private IDistrictIdProvider _districtIdProvider = null!;
    private IDistrictLockersStorage _districtLockersStorage = null!;

    public SpawnPointId Key { get; init; } = new("");

    SpawnPointId ISpawnPoint.Id => Key;

    public Vector3 Position => IsAlive ? Object.Position : Vector3.Zero;

    public Quaternion Rotation => IsAlive ? Object.Rotation : Quaternion.Identity;

    public SceneObject Transform => Object;

    public DistrictId DistrictId => _districtIdProvider.GetDistrictId(Position);

    public bool IsInsideLocker => _districtLockersStorage.IsInsideAnyLocker(Position);

    [Inject]
    public void Construct(
        ISpawnPointsStorage spawnPointsStorage, IDistrictIdProvider districtIdProvider, IDistrictLockersStorage districtLockersStorage)
    {
        _districtIdProvider = districtIdProvider;
        _districtLockersStorage = districtLockersStorage;
        spawnPointsStorage.Add(this);
    }
}
