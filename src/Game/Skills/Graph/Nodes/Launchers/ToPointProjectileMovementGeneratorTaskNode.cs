/*
 * Builds an aimed movement toward a fixed position, read from the connected point provider
 * whenever the movement is asked for.
 */
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Skills.Graph.Nodes.Providers;

namespace Skyline.Skills.Graph.Nodes.Launchers;

/// <summary>Flies to where a point was at the launch.</summary>
public sealed class ToPointProjectileMovementGeneratorTaskNode : AbstractProjectileMovementGeneratorTaskNode
{
    public required IPositionProvider TargetPoint
    {
        get => RequireOutput<IPositionProvider>("targetPoint");
        init => Connect("targetPoint", value);
    }

    /// <summary>
    /// The point is read once per movement, so a provider that moves later does not bend the
    /// flight.
    /// </summary>
    public override IProjectileMovement Movement => new AimProjectileMovement(Speeds, new PositionProjectileTarget(TargetPoint.Position));
}
