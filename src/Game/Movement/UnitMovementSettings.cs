using Skyline.Engine.Physics;

namespace Skyline.Movement;

/// <inheritdoc cref="IUnitMovementSettings"/>
public sealed class UnitMovementSettings(MovementStats stats, ILayersConfig layers) : IUnitMovementSettings, ILayersConfig
{
    /// <summary>For units that never run on walls.</summary>
    public UnitMovementSettings(MovementStats stats, LayerMask collisionLayer, LayerMask walkableLayer)
        : this(stats, new LayersConfig { CollisionLayer = collisionLayer, WalkableLayer = walkableLayer }) => EnableWallRunning = false;

    public MovementStats Stats { get; } = stats;

    public bool EnableClimbing { get; } = stats.EnableWallClimbing;

    public bool EnableWallRunning { get; } = stats.EnableWallRunning;

    public LayerMask CollisionLayer { get; } = layers.CollisionLayer;

    public LayerMask WalkableLayer { get; } = layers.WalkableLayer;

    public LayerMask NotFlyableLayer { get; } = layers.NotFlyableLayer;

    public LayerMask NotSyncPositionSurfacesLayer { get; } = layers.NotSyncPositionSurfacesLayer;
}
