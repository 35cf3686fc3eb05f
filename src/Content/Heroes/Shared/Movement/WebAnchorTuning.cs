using Skyline.Engine.Physics;
using Skyline.Movement.Anchors;
using Skyline.World;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>Search ranges for swing and zip anchors.</summary>
public static class WebAnchorTuning
{
    public static WebInteractionConfig Make(LayerTable layers) => new()
    {
        MaxCastDistance = 60f,
        IgnoreZipPointsDistance = 5f,
        CastSphereRadius = 6f,

        // The camera's pitch is limited, so the search reaches well above the view direction to find roofs.
        CastCapsuleHeight = 20f,
        CastCapsuleVerticalOffset = 9f,
        FixedPointCompensation = 1f,

        // Larger than the compensation, which the current anchor doesn't get; otherwise the aim would flicker between two anchors.
        Tolerance = 2f,
        LockedDistance = 7f,
        CastLayerMask = layers.MaskOf(WorldLayers.WebInteraction),
        EnvironmentLayerMask = layers.MaskOf(WorldLayers.Environment, WorldLayers.Stage),

        SwingIdealWebLength = 27f,
        SwingMinimalWebLength = 10f,
        SwingMinimalSteepness = 0.7f,
        SwingMinimalHeight = 8f,
        SwingMinimalLead = 11f,
        SwingWidestAngle = 50f,
        SwingCornerReach = 20f,
        SwingInAirFallSpeed = 21f,
        SwingInAirClearance = 14f,
        SwingIdealWebHorizontalAngle = 50f,
        SwingIdealWebVerticalAngle = 40f,
        SwingTolerantHandDistance = 30f,
        SwingEitherHandAngle = 36f,
        SwingRaysCount = 6,
        UseMovementJoystickDirection = true,
        JoystickDirectionMaxAngle = 60f,
        WallDetectionSphereCastRadius = 2f,
        WallDetectionSphereCastDistance = 27f,
        IsIdealSwingingPointFallbackEnabled = true,
        DefaultUnitConfig = new UnitWebInteractionConfig
        {
            AvailableHandleTypes = [WebHandleType.Environment, WebHandleType.Enemy, WebHandleType.Car, WebHandleType.MissionCar],
        },
    };
}
