namespace Skyline.Engine.Physics;

/// <summary>Callback for the colliders found by a broad phase query.</summary>
internal interface IColliderVisitor
{
    /// <summary>How far the query still has to search; shrinks as hits are found.</summary>
    float MaxDistance { get; }

    void Visit(ColliderProxy proxy);
}
