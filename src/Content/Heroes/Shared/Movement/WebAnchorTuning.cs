using Skyline.Content.Missions.Chases;
using Skyline.Engine.Physics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement.Anchors;
using Skyline.Units;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>Search ranges for swing and zip anchors.</summary>
public static class WebAnchorTuning
{
    /// <param name="layers">The names of the physics layers.</param>
    /// <param name="heroesWithoutZip">Their marker shows only a fleeing car, for their shots to aim at.</param>
    public static WebInteractionConfig Create(LayerTable layers, params IEnumerable<UnitId> heroesWithoutZip) => new()
    {
        MaxCastDistance = 60f,

        // Angles are measured from this far ahead of the hero, so that a lamp beside him loses to the next one down the street.
        MinCastDistance = 4.5f,
        IgnoreZipPointsDistance = 0.5f,

        // Wide enough to find lamps and roof edges for a player who looks down the middle of a street.
        CastSphereRadius = 11f,

        // The camera's pitch is limited, so the search reaches well above the view direction to find roofs.
        CastCapsuleHeight = 20f,
        CastCapsuleVerticalOffset = 8f,
        FixedPointCompensation = 1f,

        // Larger than the compensation, which the current anchor doesn't get; otherwise the aim would flicker between two anchors.
        Tolerance = 2f,
        LockedDistance = 7f,
        CastLayerMask = layers.MaskOf(WorldLayers.WebInteraction),
        EnvironmentLayerMask = layers.MaskOf(WorldLayers.Environment, WorldLayers.Stage, WorldLayers.SwingTarget),

        SwingIdealWebLength = 31f,
        SwingMinimalWebLength = 16f,
        SwingIdealWebHorizontalAngle = 39f,
        SwingIdealWebVerticalAngle = 57f,

        // Hands take turns whenever both sides have an anchor.
        SwingTolerantHandDistance = 37f,

        // Dense enough not to miss the masts of the old town.
        SwingRaysCount = 48,
        UseMovementJoystickDirection = true,
        JoystickDirectionMaxAngle = 60f,
        WallDetectionSphereCastRadius = 6f,
        WallDetectionSphereCastDistance = 15f,
        IsIdealSwingingPointFallbackEnabled = true,
        UnitConfigSet =
        [
            // An aim on the fleeing car roots the hero, which only helps one who can shoot at it.
            .. heroesWithoutZip.Select(static id => new UnitWebInteractionConfig
            {
                UnitId = id,
                AvailableHandleTypes = ChaseAssets.AimingHeroes.Any(hero => (UnitId)hero == id) ? [WebHandleType.MissionCar] : [],
            }),
        ],
        DefaultUnitConfig = new UnitWebInteractionConfig
        {
            AvailableHandleTypes = [WebHandleType.Environment, WebHandleType.Enemy, WebHandleType.Car, WebHandleType.MissionCar],
        },
    };
}
