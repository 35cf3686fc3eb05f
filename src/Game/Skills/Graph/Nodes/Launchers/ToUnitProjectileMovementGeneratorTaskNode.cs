/*
 * Chooses between an aimed and a straight movement by whether the target unit has the wanted bone
 * at that moment.
 */
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Animation;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Launchers;

/// <summary>Homes on a unit's bone; without a unit, flies straight on.</summary>
public class ToUnitProjectileMovementGeneratorTaskNode : AbstractProjectileMovementGeneratorTaskNode
{
    public UnitSharedVariable Target { get; init; } = new();

    public HumanBone Bone { get; init; }

    /// <summary>
    /// A null from either Existing or GetBone leads to the forward movement, so a unit without this
    /// bone is treated like no unit.
    /// </summary>
    public override IProjectileMovement Movement => Target.Existing?.Animator.GetBone(Bone) is { } bone
        ? new AimProjectileMovement(Speeds with { Target = Target.Value }, new TransformProjectileTarget(bone))
        : new ForwardProjectileMovement(Speeds, new TransformProjectileTarget());
}
