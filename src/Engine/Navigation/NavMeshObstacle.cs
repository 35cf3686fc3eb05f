using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Navigation;

/// <summary>Carves the world bounds of a box out of the navigation mesh while enabled, and follows its object.</summary>
public sealed class NavMeshObstacle : Component
{
    /// <summary>Smaller moves are ignored, because each carving bakes tiles again.</summary>
    private const float MoveThreshold = 0.3f;

    private Bounds _carved;

    /// <summary>Centre of the box in local space.</summary>
    public Vector3 Center { get; init; }

    /// <summary>Full size in local space.</summary>
    public Vector3 Size { get; init; } = Vector3.One;

    private Bounds WorldBounds => new Bounds(Center - Size * 0.5f, Center + Size * 0.5f).Transformed(Object.WorldMatrix);

    protected override void OnEnabled() => Runtime.Navigation.AddObstacle(_carved = WorldBounds);

    protected override void OnDisabled() => Runtime.Navigation.RemoveObstacle(_carved);

    protected override void OnLateFrame()
    {
        var bounds = WorldBounds;
        if (Vector3.Distance(bounds.Min, _carved.Min) > MoveThreshold || Vector3.Distance(bounds.Max, _carved.Max) > MoveThreshold)
        {
            Runtime.Navigation.RemoveObstacle(_carved);
            Runtime.Navigation.AddObstacle(_carved = bounds);
        }
    }
}
