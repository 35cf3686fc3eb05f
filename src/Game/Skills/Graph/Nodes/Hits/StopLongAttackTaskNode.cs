using Skyline.Combat.LongAttacks;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>Switches the unit's long attack box off.</summary>
public sealed class StopLongAttackTaskNode : UnitTaskNode
{
    protected override void OnEnter() => Unit.Value?.Object.GetInChildren<AbstractLongAttack>()?.StopCheckHit();
}
