using Skyline.Engine.Physics;

namespace Skyline.Movement;

/// <inheritdoc cref="IUnitMovementSettings"/>
public sealed class UnitMovementSettings(MovementStats stats, ILayersConfig layers) : IUnitMovementSettings, ILayersConfig
{
    public MovementStats Stats { get; } = stats;

    public bool EnableClimbing { get; } = stats.EnableWallClimbing;

    public bool EnableWallRunning { get; } = stats.EnableWallRunning;

    public LayerMask CollisionLayer { get; } = layers.CollisionLayer;

    public LayerMask WalkableLayer { get; } = layers.WalkableLayer;

    public LayerMask NotFlyableLayer { get; } = layers.NotFlyableLayer;

    public LayerMask NotSyncPositionSurfacesLayer { get; } = layers.NotSyncPositionSurfacesLayer;
}
