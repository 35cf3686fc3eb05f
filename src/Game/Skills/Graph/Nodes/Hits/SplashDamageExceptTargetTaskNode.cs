using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>A splash that spares the main target.</summary>
public sealed class SplashDamageExceptTargetTaskNode : SplashDamageTaskNode
{
    public required UnitSharedVariable Target { get; init; }

    protected override void OnEnter()
    {
        // With nobody beside the target nothing was missed, and the player must not read so.
        if (Actor.CombatManager.EnemyAround.Any(IsHit))
        {
            base.OnEnter();
        }
    }

    protected override bool IsHit(IUnit unit) => !ReferenceEquals(unit, Target.Value) && base.IsHit(unit);
}
