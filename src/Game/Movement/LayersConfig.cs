using Skyline.Engine.Physics;

namespace Skyline.Movement;

/// <inheritdoc cref="ILayersConfig"/>
public sealed class LayersConfig : ILayersConfig
{
    public LayerMask CollisionLayer { get; init; }

    public LayerMask WalkableLayer { get; init; }

    public LayerMask NotFlyableLayer { get; init; }

    public LayerMask NotSyncPositionSurfacesLayer { get; init; }
}
