using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>A sphere; non-uniform scale uses the largest axis.</summary>
public sealed class SphereCollider : Collider
{
    private float _radius = 0.5f;

    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            InvalidateShape();
        }
    }

    private protected override ConvexShape CreateShape()
    {
        var scale = Vector3.Abs(Object.Scale);
        var radius = _radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        return ConvexShape.FromCapsule(new Capsule(Object.ToWorld(Center), Vector3.Zero, radius));
    }
}
