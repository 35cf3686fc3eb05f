using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Units;

namespace Skyline.Combat.Projectiles.Targets;

/// <summary>A bone of the first living unit of a list.</summary>
public sealed class UnitsListProjectileTarget(IReadOnlyList<IUnit?> targets, HumanBone targetBone) : IProjectileTarget
{
    public bool HasTarget => FindLiving(targets) is not null;

    public Vector3 Position => FindLiving(targets)?.Animator.GetBone(targetBone)?.Position ?? Vector3.Zero;

    internal static IUnit? FindLiving(IReadOnlyList<IUnit?> units)
    {
        for (var i = 0; i < units.Count; i++)
        {
            if (units[i] is { IsExist: true, Health.CurrentHp: > 0f } unit)
            {
                return unit;
            }
        }

        return null;
    }
}
