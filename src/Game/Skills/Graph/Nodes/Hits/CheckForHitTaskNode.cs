/*
 * Sends the damage through the actor's combat manager and stores the receivers it returns as a new
 * list.
 */
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>Hits whoever is in the damage's area.</summary>
public sealed class CheckForHitTaskNode : DamageTaskNode
{
    public UnitListSharedVariable OutputDamageReceivers { get; init; } = new();

    /// <summary>
    /// The cast throws on a receiver that is no AbstractUnit.
    /// </summary>
    protected override void OnEnter() =>
        OutputDamageReceivers.Value = [.. Actor.CombatManager.TrySendDamage(ConstructDamage()).Cast<AbstractUnit>()];
}
