using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Skills.Combat.Throws;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.World.Cars;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>
/// Puts a cutscene at its place, where nothing of a fight is left. One without a place is set at the hero's size, on the ground under
/// him and facing open space.
/// </summary>
internal sealed class CutsceneStage(SpawnPointId? place) : Component
{
    private const float ReferenceHeight = 1.8f;
    private const float Room = 6f;
    private const int Directions = 8;

    private ISpawnPointsProvider _spawnPoints = null!;
    private IPlayerProvider _playerProvider = null!;
    private IMissionCarsRepository _cars = null!;
    private ProjectileCleanup _leftovers = null!;

    public Vector3 Offset { get; set; }

    public float Heading { get; set; }

    /// <summary>Sets it around the mission's fleeing car instead of the hero.</summary>
    public bool IsAtCar { get; set; }

    [Inject]
    public void Construct(
        ISpawnPointsProvider spawnPoints, IPlayerProvider playerProvider, IMissionCarsRepository cars, ProjectileCleanup leftovers)
    {
        _spawnPoints = spawnPoints;
        _playerProvider = playerProvider;
        _cars = cars;
        _leftovers = leftovers;
    }

    protected override void OnEnabled()
    {
        _leftovers.Remove();
        if (place is not null)
        {
            Object.SetPositionAndRotation(_spawnPoints.Get(place).Position + Offset, Maths.Euler(0f, Heading, 0f));
        }
        else if (IsAtCar && _cars.HidingFromChaseCar?.State.Body is { } car)
        {
            Object.SetPositionAndRotation(car.Position, car.Rotation);
            FitSize(_playerProvider.Player!);
        }
        else
        {
            SetAround(_playerProvider.Player!);
        }
    }

    private void FitSize(IUnit hero) =>
        Object.LocalScale = new Vector3(hero.Animator.SkinTransform!.Require<Animator>().Skeleton.Proportions.Height / ReferenceHeight);

    private void SetAround(IUnit hero)
    {
        if (!hero.State.IsOnGround
            && Runtime.Physics.Raycast(
                Object.Position + Maths.Up, -Maths.Up, CityPlan.Ceiling, UnitUtils.EnvironmentLayers, out var ground, withTriggers: false)
            && ground.Point.Y > CityPlan.WaterHeight)
        {
            Object.Position = ground.Point;
        }

        FitSize(hero);
        Object.Rotation = Enumerable.Range(0, Directions)
            .Select(index => Maths.Euler(0f, Maths.Heading(hero.Body.Forward) + index * 360f / Directions, 0f))
            .MaxBy(MeasureRoom);
    }

    private float MeasureRoom(Quaternion facing) => MathF.Min(MeasureFreeDistance(facing, -25f), MeasureFreeDistance(facing, 25f));

    private float MeasureFreeDistance(Quaternion facing, float side)
    {
        var direction = Vector3.Transform(Maths.Forward, facing * Maths.Euler(0f, side, 0f));
        return Runtime.Physics.Raycast(
            Object.Position + Maths.Up * 1.4f, direction, Room, UnitUtils.EnvironmentLayers, out var hit, withTriggers: false)
            ? hit.Distance
            : Room;
    }
}
