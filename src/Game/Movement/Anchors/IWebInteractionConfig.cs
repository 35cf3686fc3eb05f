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

    /// <summary>How far above the hero a hold lies at least, for each metre that it lies to the side.</summary>
    float SwingMinimalSteepness { get; }

    /// <summary>How far above the hero a hold lies at least.</summary>
    float SwingMinimalHeight { get; }

    /// <summary>How far ahead of the hero a good hold lies at least.</summary>
    float SwingMinimalLead { get; }

    /// <summary>How far beside the hero's heading a good hold lies at most.</summary>
    float SwingWidestAngle { get; }

    /// <summary>How far from the best point the corner of a roof or the top of a mast may lie.</summary>
    float SwingCornerReach { get; }

    /// <summary>A strand holds in the air only for a hero who falls this many metres a second, or is near the ground.</summary>
    float SwingInAirFallSpeed { get; }

    /// <summary>How near the ground that is.</summary>
    float SwingInAirClearance { get; }

    float SwingIdealWebHorizontalAngle { get; }

    float SwingIdealWebVerticalAngle { get; }

    float SwingTolerantHandDistance { get; }

    /// <summary>How far a strand may lean to one side and still be held by the hand of the other.</summary>
    float SwingEitherHandAngle { get; }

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
