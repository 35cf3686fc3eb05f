/*
 * Takes a snapshot of the unit list and of the shooter's axes, and builds a curved movement from
 * them.
 */
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Animation;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Launchers;

/// <summary>Curves out to one side, and on to the first living unit of a list.</summary>
public sealed class ToUnitsListProjectileMovementGeneratorTaskNode : AbstractProjectileMovementGeneratorTaskNode
{
    public required UnitListSharedVariable Targets { get; init; }

    public required UnitSharedVariable Unit { get; init; }

    public HumanBone Bone { get; init; }

    public BoolSharedVariable IsLeft { get; init; } = new();

    public override IProjectileMovement Movement
    {
        get
        {
            // Copied to an array, so later changes to the shared list do not reach a projectile in
            // flight. The list must hold a unit, as the first one is read below.
            IUnit[] targets = [.. Require(Targets)];
            var shooter = Require(Unit);
            // The side is the shooter's right, negated for the left: a right of (1, 0, 0) becomes
            // (-1, 0, 0).
            var config = Speeds with
            {
                Targets = targets,
                Target = targets[0],
                ForwardDirection = shooter.Body.Forward,
                SideDirection = IsLeft.Value ? -shooter.Object.Right : shooter.Object.Right,
            };
            return new MultipleTargetsProjectileCurveMovement(config, new UnitsListProjectileTarget(targets, Bone));
        }
    }
}
