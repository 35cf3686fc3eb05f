using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>A coordinate frame on a bone of the rest pose, in reference metres, and the rigid shapes that can be placed in it.</summary>
internal sealed class BoneSpace(HumanBone bone, Vector3 origin, float size, Quaternion rotation)
{
    private const float Seam = 0.004f;

    private readonly Quaternion _inverse = Quaternion.Conjugate(rotation);

    public BoneSpace(HumanBone bone, Vector3 origin, float size) : this(bone, origin, size, Quaternion.Identity)
    {
    }

    public float Size => size;

    public Vector3 At(Vector3 local) => origin + Vector3.Transform(local * size, rotation);

    public Vector3 Local(Vector3 point) => Vector3.Transform(point - origin, _inverse) / size;

    public PaintPoint Local(PaintPoint point) => new(Local(point.Position), Vector3.Transform(point.Normal, _inverse), point.Texel / size);

    /// <summary>Like <see cref="Local(PaintPoint)"/>, with the body's left half folded onto the right.</summary>
    public PaintPoint Folded(PaintPoint point) => Local(point with { Position = point.Position with { X = MathF.Abs(point.Position.X) } });

    public SdfVolume Sphere(Vector3 center, float radius) => Ellipsoid(center, new Vector3(radius));

    public SdfVolume Ellipsoid(Vector3 center, Vector3 radii, Vector3 euler = default) =>
        Rigid(new SdfEllipsoid(At(center), radii * size, Rotation(euler)));

    public SdfVolume Box(Vector3 center, Vector3 half, Vector3 euler = default, float rounding = 0.006f) =>
        Rigid(new SdfBox(At(center), half * size, rounding * size, Rotation(euler)));

    public SdfVolume Capsule(Vector3 from, Vector3 to, float fromRadius, float toRadius) =>
        Rigid(new SdfCapsule(At(from), At(to), fromRadius * size, toRadius * size));

    /// <summary>A cone with flat ends; the depth stretches its cross-section to the front.</summary>
    public SdfVolume Cone(Vector3 from, Vector3 to, float fromRadius, float toRadius, float depth = 1f)
    {
        var front = MathF.Abs(Vector3.Normalize(to - from).Z) > 0.8f ? Vector3.UnitY : Vector3.UnitZ;
        return Rigid(new SdfLoft(
            At(from), At(to), [new(0f, fromRadius * size, fromRadius * depth * size), new(1f, toRadius * size, toRadius * depth * size)],
            Vector3.Transform(front, rotation))
        { HasFlatStart = true, HasFlatEnd = true });
    }

    /// <summary>A band around the y axis, with its radii to the side and front and half its thickness and height.</summary>
    public SdfVolume Ring(Vector3 center, Vector2 radii, Vector2 half, Vector3 euler = default) =>
        Rigid(new SdfRing(At(center), radii * size, half * size, Rotation(euler)));

    /// <summary>A plate that faces +z before it is rotated.</summary>
    public SdfVolume Plate(Vector3 center, Vector2[] outline, float thickness, Vector3 euler = default, Vector2 curl = default) =>
        Rigid(new SdfPlate(At(center), [.. outline.Select(corner => corner * size)], thickness * size, curl / size, Rotation(euler)));

    /// <summary>Clips a piece to what lies above a plane through the given height, pitched forward by the angle.</summary>
    public SdfVolume Above(float y, float pitch = 0f) => HalfSpace(y, pitch, 1f);

    /// <inheritdoc cref="Above"/>
    public SdfVolume Below(float y, float pitch = 0f) => HalfSpace(y, pitch, -1f);

    private SdfVolume HalfSpace(float y, float pitch, float side)
    {
        const float far = 3f;
        var up = Vector3.Transform(Vector3.UnitY, Maths.Euler(pitch, 0f, 0f));
        return Box(Vector3.UnitY * y + up * far * side, new Vector3(far), new Vector3(pitch, 0f, 0f)).Clipping();
    }

    private Quaternion Rotation(Vector3 euler) => rotation * Maths.Euler(euler);

    private SdfVolume Rigid(SdfShape shape) => new(shape, bone) { Blend = Seam * size };
}
