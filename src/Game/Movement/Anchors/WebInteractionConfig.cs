using Skyline.Engine.Physics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Movement.Anchors;

/// <inheritdoc cref="IWebInteractionConfig"/>
public sealed class WebInteractionConfig : IWebInteractionConfig
{
    public float MinCastDistance { get; init; }

    public float MaxCastDistance { get; init; }

    public float IgnoreZipPointsDistance { get; init; }

    public float CastSphereRadius { get; init; }

    public float CastCapsuleHeight { get; init; }

    public float CastCapsuleVerticalOffset { get; init; }

    public float FixedPointCompensation { get; init; }

    public float Tolerance { get; init; }

    public float LockedDistance { get; init; }

    public LayerMask CastLayerMask { get; init; }

    public LayerMask EnvironmentLayerMask { get; init; }

    public float SwingIdealWebLength { get; init; }

    public float SwingMinimalWebLength { get; init; }

    public float SwingIdealWebHorizontalAngle { get; init; }

    public float SwingIdealWebVerticalAngle { get; init; }

    public float SwingTolerantHandDistance { get; init; }

    public int SwingRaysCount { get; init; }

    public bool UseMovementJoystickDirection { get; set; }

    public bool AlwaysFindWallClosestPoint { get; set; }

    public float JoystickDirectionMaxAngle { get; set; }

    public float WallDetectionSphereCastRadius { get; init; }

    public float WallDetectionSphereCastDistance { get; init; }

    public bool IsIdealSwingingPointFallbackEnabled { get; set; }

    public bool AlwaysUseIdealSwingingPoint { get; set; }

    public IUnitWebInteractionConfig DefaultUnitConfig { get; init; } = new UnitWebInteractionConfig();

    public List<IUnitWebInteractionConfig> UnitConfigSet { get; init; } = [];

    public IUnitWebInteractionConfig GetUnitConfig(UnitId unitId) =>
        UnitConfigSet.Find(config => config.UnitId == unitId) ?? DefaultUnitConfig;
}
