using System.Numerics;

namespace Skyline.Combat.Projectiles.Targets;

/// <summary>What a projectile flies at.</summary>
public interface IProjectileTarget
{
    bool HasTarget { get; }

    Vector3 Position { get; }
}
