using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;

namespace Skyline.Skills.Combat;

/// <summary>Helpers of skills that act on one unit, which may be destroyed while they run.</summary>
internal static class TargetExtensions
{
    /// <summary>Sends a damage without a hit test.</summary>
    public static void SendDamageTo(this IUnit unit, IUnit? target, DamageObject damage)
    {
        if (target is { IsExist: true })
        {
            unit.CombatManager.SendDamage(damage, [target]);
        }
    }

    /// <summary>The root stands in for a model without bones.</summary>
    public static SceneObject? GetChest(this IUnit unit) => unit.Animator.GetBone(HumanBone.Chest) ?? unit.Body.Transform;

    /// <summary>A bone for a shot to home in on. What a giant holds above his collider is aimed at lower, where the collider can be hit.</summary>
    public static TransformProjectileTarget AimAt(this IUnit? unit, HumanBone bone)
    {
        if (unit?.Animator.GetBone(bone) is not { } aim)
        {
            return new TransformProjectileTarget();
        }

        var highest = unit.Body.Position.Y + unit.Body.Height - unit.Body.Radius;
        return new TransformProjectileTarget(aim, Maths.Up * MathF.Min(highest - aim.Position.Y, 0f));
    }

    /// <summary>A copy of the damage with its sender and interrupt priority.</summary>
    public static DamageObject SentBy(this DamageObject template, IUnit? inflictor, int priority)
    {
        var damage = new DamageObject(template);
        damage.TemporaryData.Inflictor = inflictor;
        damage.TemporaryData.Priority = priority;
        return damage;
    }

    /// <summary>The best of the targets that a search found, unless it has been destroyed since.</summary>
    public static IUnit? FirstIfExists(this IReadOnlyList<IUnit> targets) => targets is [{ IsExist: true } first, ..] ? first : null;

    /// <summary>The body's facing, turned by Euler angles in its own axes.</summary>
    public static Vector3 GetDeflectedForward(this IUnitBody body, Vector3 angles) =>
        Vector3.Transform(Maths.Forward, Maths.LookRotation(body.Forward) * Maths.Euler(angles.X, angles.Y, angles.Z));

    public static bool IsAlive(this IUnit unit) => unit.IsExist && !UnitUtils.HasAnyAttribute(unit, UnitAttributesUtility.DeadAttributes);
}
