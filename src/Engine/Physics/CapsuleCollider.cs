using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>An upright capsule; the object's x scale widens it, the y scale makes it taller.</summary>
public class CapsuleCollider : Collider
{
    private float _radius = 0.5f;
    private float _height = 2f;

    public CapsuleCollider()
    {
    }

    private protected CapsuleCollider(bool isMobile) : base(isMobile)
    {
    }

    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            InvalidateShape();
        }
    }

    /// <summary>From the lowest to the highest point; never less than twice the radius.</summary>
    public float Height
    {
        get => _height;
        set
        {
            _height = value;
            InvalidateShape();
        }
    }

    private protected override ConvexShape CreateShape()
    {
        var scale = Vector3.Abs(Object.Scale);
        var radius = _radius * scale.X;
        var half = MathF.Max(_height * scale.Y * 0.5f - radius, 0f);
        return ConvexShape.FromCapsule(new Capsule(Object.ToWorld(Center), Object.Up * half, radius));
    }
}
