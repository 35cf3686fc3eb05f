using System.Numerics;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.Cars;

namespace Skyline.Content.City.Traffic;

/// <summary>The city's cars, how they drive, and the rhythm of its lights.</summary>
public static class CityTraffic
{
    /// <summary>About half a car's width, so that a car sees what its corners would touch.</summary>
    internal const float ProbeRadius = 0.9f;

    public static CarTrafficConfigurations Create()
    {
        var vehicles = new VehicleTemplates();
        var mask = RoadMasks.WithinDistricts(RoadMasks.CityRoads());
        return new CarTrafficConfigurations
        {
            Cars =
            [
                .. Cars(VehicleShape.Sedan, CarType.Base, 10.5f, 0xC8483C, 0x4A7FB5, 0xE4E0D6, 0x50606E),
                .. Cars(VehicleShape.Hatchback, CarType.Base, 10.5f, 0x7FB069, 0xE8884A, 0x6CC0C8),
                .. Cars(VehicleShape.Taxi, CarType.Base, 10.5f, 0xF4C02C, 0xF4C02C),
                .. Cars(VehicleShape.Coupe, CarType.Fast, 12f, 0xD8343C, 0x8A5CC8),
                .. Cars(VehicleShape.Pickup, CarType.Base, 10.5f, 0x5E7A52, 0xA86444),
                .. Cars(VehicleShape.Van, CarType.Slow, 9f, 0x3C6EA8, 0xD9513C),
                .. Cars(VehicleShape.Minibus, CarType.Slow, 9f, 0x2E8C86),
            ],
            StopDuration = 12f,

            // Long enough for a van that has just passed the barrier to clear the widest crossing.
            PrepareDuration = 5f,
            DefaultMask = mask,
            RoadMasks = new[] { CarType.Base, CarType.Fast, CarType.Slow }.ToDictionary(type => type, _ => mask),
        };

        IEnumerable<CarConfiguration> Cars(VehicleShape shape, CarType type, float speed, params uint[] paints) =>
            paints.Select(paint => Driving(vehicles.Create(shape, Color.Hex(paint)), shape) with { Type = type, MaxSpeed = speed });
    }

    /// <summary>How an ordinary driver drives; a mission's car changes what it needs.</summary>
    public static CarConfiguration Driving(ITemplate<CarController> prefab, VehicleShape shape)
    {
        var layers = new LayerTable();
        WorldLayers.NameAll(layers);
        var people = layers.MaskOf(
            WorldLayers.Player, WorldLayers.SkillUsing, WorldLayers.Enemy, WorldLayers.TransparentUnit, WorldLayers.Pedestrian);
        return new CarConfiguration
        {
            Prefab = prefab,
            Health = 6,
            ExplosionEffect = EffectTags.Explosion,
            WheelRadius = shape.WheelRadius,
            TurnSpeed = 4f,
            MaxDegreesWheelRotation = 28f,
            MaxSpeed = 10.5f,
            TurnMaxSpeed = 5.5f,
            MoveAxeleration = 5f,
            StopAxeleration = 28f,
            MinimalStopDuration = 0.4f,
            MinimalDistanceToStop = 3.8f,
            RotationSpeed = new Vector2(0f, 120f),
            RaycastDistance = new Vector2(6f, 13f),
            RaySphereRadius = ProbeRadius,
            StopLineDistance = TrafficLightBuilder.StopLine,
            CarLayers = layers.MaskOf(WorldLayers.Car),
            PeopleLayers = people,
            ObstaclesLayers = people | layers.MaskOf(WorldLayers.Car, WorldLayers.CarStopSignal),
            MinimalAngleForTurnSignal = 20f,
            ForceLeaveObstacleDelay = 40f,
            DurationObstacleLeave = 1f,
            ObstacleRayLength = 2.8f,
            RayToObstacleAngle = -12f,
            EnemyDetectorRadius = 5f,
            EnemyDetectorLayer = layers[WorldLayers.CarEnemyDetector],
            ChangeLaneMinimalDelay = 6f,
            ChangeLaneMinimalDistanceToCrossroad = 34f,
            ChangeLaneFinalPointDistance = 12f,
            LaneDetectorsAmount = 17,
            LaneDetectorsLength = 16f,
        };
    }
}
