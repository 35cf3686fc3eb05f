namespace Skyline.Engine.Physics;

/// <summary>Looks at the colliders that a search comes by.</summary>
internal interface IColliderVisitor
{
    /// <summary>How far along its way the search still has to look; it shrinks as hits are found.</summary>
    float Reach { get; }

    void Visit(ColliderProxy proxy);
}
