using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;
using Skyline.World.Cars;

namespace Skyline.Units.Props;

/// <summary>Destroys a mission's car once the player is too far away to notice.</summary>
public sealed class CarByDistanceDestroyer : Component
{
    private IPlayerProvider _playerProvider = null!;
    private ICarTrafficService _carTrafficService = null!;
    private IMissionCarsRepository _missionCarsRepository = null!;
    private ICar? _carToDestroy;
    private float _sqrDistanceToDestroy;

    public void Initialize(
        float distanceToDestroy,
        IPlayerProvider playerProvider,
        ICar carToDestroy,
        ICarTrafficService carTrafficService,
        IMissionCarsRepository missionCarsRepository)
    {
        _sqrDistanceToDestroy = distanceToDestroy * distanceToDestroy;
        _playerProvider = playerProvider;
        _carToDestroy = carToDestroy;
        _carTrafficService = carTrafficService;
        _missionCarsRepository = missionCarsRepository;
    }

    protected override void OnFrame()
    {
        if (_carToDestroy is { } car
            && _playerProvider.Player is { IsExist: true } player
            && Vector3.DistanceSquared(player.Body.Position, Object.Position) > _sqrDistanceToDestroy)
        {
            _carToDestroy = null;
            _missionCarsRepository.Remove(car);
            _carTrafficService.Destroy(car);
        }
    }
}
