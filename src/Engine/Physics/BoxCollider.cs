using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>A box, rotated and scaled with its object.</summary>
public sealed class BoxCollider : Collider
{
    private Vector3 _size = Vector3.One;

    /// <summary>Full size in local space.</summary>
    public Vector3 Size
    {
        get => _size;
        set
        {
            _size = value;
            InvalidateShape();
        }
    }

    private protected override ConvexShape CreateShape() =>
        ConvexShape.Box(Object.ToWorld(Center), Object.Rotation, Vector3.Abs(_size * Object.Scale) * 0.5f);
}
