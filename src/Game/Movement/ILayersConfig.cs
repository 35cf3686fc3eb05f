using Skyline.Engine.Physics;

namespace Skyline.Movement;

/// <summary>The physics layers that movement queries.</summary>
public interface ILayersConfig
{
    LayerMask CollisionLayer { get; }

    LayerMask WalkableLayer { get; }

    LayerMask NotFlyableLayer { get; }

    /// <summary>Surfaces that don't carry along what stands on them.</summary>
    LayerMask NotSyncPositionSurfacesLayer { get; }
}
