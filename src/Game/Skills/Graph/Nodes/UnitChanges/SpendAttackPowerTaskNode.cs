/*
 * Reads the amount from its variable on entry and passes it to the unit's state, which does the
 * spending.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitChanges;

/// <summary>Spends a unit's attack power.</summary>
public sealed class SpendAttackPowerTaskNode : UnitTaskNode
{
    public required IntSharedVariable AttackPower { get; init; }

    protected override void OnEnter() => Actor.State.SpendAttackPower(AttackPower.Value);
}
