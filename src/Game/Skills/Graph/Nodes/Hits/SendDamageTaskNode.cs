/*
 * Builds the damage and sends it to the receiver alone, without an area search.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>Hits one unit, if there is one.</summary>
public sealed class SendDamageTaskNode : DamageTaskNode
{
    public required UnitSharedVariable Receiver { get; init; }

    protected override void OnEnter()
    {
        // Without a receiver the damage is not even constructed, so a missing Damage raises no
        // error.
        if (Receiver.Existing is { } receiver)
        {
            Actor.CombatManager.SendDamage(ConstructDamage(), [receiver]);
        }
    }
}
