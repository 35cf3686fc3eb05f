using Skyline.Engine.Physics;
using Skyline.Movement;
using Skyline.Units;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>The ground and obstacle layers of character movement.</summary>
public static class MovementLayers
{
    public static LayersConfig Create(LayerTable layers)
    {
        var solid = layers.MaskOf(WorldLayers.Environment, WorldLayers.Stage);
        return new LayersConfig
        {
            CollisionLayer = solid | layers.MaskOf(WorldLayers.AreaCollider),
            WalkableLayer = solid
                | layers.MaskOf(WorldLayers.EnvironmentDecor, WorldLayers.Car, WorldLayers.DestroyableObject, WorldLayers.Default),
            NotFlyableLayer = solid | layers.MaskOf(WorldLayers.AreaCollider),
            NotSyncPositionSurfacesLayer = solid,
        };
    }
}
