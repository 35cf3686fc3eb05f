using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Combat.Damage;

/// <summary>An attack's hitbox, in front of the attacker.</summary>
public sealed record DamageCollider
{
    /// <summary>The edge of a cube, used where <see cref="Collider"/> is zero.</summary>
    public float Size { get; init; }

    public Vector3 Collider { get; init; }

    public float ForwardOffset { get; init; }

    public float HeightOffset { get; init; }

    public Vector3 GetPosition(Vector3 anchorPosition, float scale, Vector3 dir) =>
        anchorPosition + (Vector3.UnitY * HeightOffset + dir * ForwardOffset) * scale;

    /// <summary>The full size of the box.</summary>
    public Vector3 GetSize(float scale) => Collider.IsZero() ? new Vector3(Size * scale) : Collider;
}
