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

    /// <summary>Minimum anchor height above the hero per metre of sideways offset.</summary>
    float SwingMinimalSteepness { get; }

    /// <summary>Minimum anchor height above the hero.</summary>
    float SwingMinimalHeight { get; }

    /// <summary>Minimum forward distance of a good anchor.</summary>
    float SwingMinimalLead { get; }

    /// <summary>Maximum sideways offset of a good anchor.</summary>
    float SwingWidestAngle { get; }

    /// <summary>How far from the best point the corner of a roof or the top of a mast may lie.</summary>
    float SwingCornerReach { get; }

    /// <summary>A strand attaches to thin air only when the hero falls this fast, in m/s, or is near the ground.</summary>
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
