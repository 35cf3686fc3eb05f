using System.Numerics;

namespace Skyline.Combat.Projectiles.Targets;

/// <summary>A fixed point.</summary>
public class PositionProjectileTarget(Vector3 position, bool hasTarget = true) : IProjectileTarget
{
    public virtual bool HasTarget => hasTarget;

    public Vector3 Position => position;
}
