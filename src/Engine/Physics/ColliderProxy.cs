/*
 * Carries one collider's world-space shape, layer and bounding box for the broad phase tree.
 * SetShape derives the box from the shape but leaves the tree alone, so Collider.Refresh follows
 * it with a physics update while the collider is in the world.
 */
using Jitter2.Collision;
using Jitter2.DataStructures;
using Jitter2.LinearMath;

namespace Skyline.Engine.Physics;

/// <summary>A collider's entry in the broad phase tree.</summary>
internal sealed class ColliderProxy(Collider collider) : IDynamicTreeProxy
{
    public Collider Collider { get; } = collider;

    public ConvexShape Shape { get; private set; }

    public int Layer { get; set; }

    public JBoundingBox WorldBoundingBox { get; private set; }

    public JVector Velocity => JVector.Zero;

    int IDynamicTreeProxy.NodePtr { get; set; }

    int IPartitionedSetIndex.SetIndex { get; set; } = -1;

    public void SetShape(in ConvexShape solid)
    {
        Shape = solid;
        var bounds = solid.GetBounds();
        WorldBoundingBox = new JBoundingBox(bounds.Min.ToJitter(), bounds.Max.ToJitter());
    }
}
