using Skyline.Engine.Physics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Movement.Anchors;

/// <summary>How anchors for zips and swings are chosen. Lengths in metres, angles in degrees.</summary>
public interface IWebInteractionConfig
{
    float MaxCastDistance { get; }

    float MinCastDistance { get; }

    float IgnoreZipPointsDistance { get; }

    float CastSphereRadius { get; }

    float CastCapsuleHeight { get; }

    float CastCapsuleVerticalOffset { get; }

    float FixedPointCompensation { get; }

    float Tolerance { get; }

    float LockedDistance { get; }

    LayerMask CastLayerMask { get; }

    LayerMask EnvironmentLayerMask { get; }

    float SwingIdealWebLength { get; }

    float SwingMinimalWebLength { get; }

    float SwingIdealWebHorizontalAngle { get; }

    float SwingIdealWebVerticalAngle { get; }

    float SwingTolerantHandDistance { get; }

    int SwingRaysCount { get; }

    bool UseMovementJoystickDirection { get; set; }

    float JoystickDirectionMaxAngle { get; set; }

    bool AlwaysFindWallClosestPoint { get; set; }

    float WallDetectionSphereCastRadius { get; }

    float WallDetectionSphereCastDistance { get; }

    bool IsIdealSwingingPointFallbackEnabled { get; set; }

    bool AlwaysUseIdealSwingingPoint { get; set; }

    IUnitWebInteractionConfig GetUnitConfig(UnitId unitId);
}
