using Skyline.Combat.LongAttacks;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>From now on, the unit's long attack box hits what it touches.</summary>
public sealed class StartLongAttackTaskNode : DamageTaskNode
{
    protected override void OnEnter() => Actor.Object.GetInChildren<AbstractLongAttack>()?.StartCheckHit(ConstructDamage());
}
