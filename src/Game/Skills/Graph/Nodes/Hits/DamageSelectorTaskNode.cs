/*
 * Turns the attack at AttackIndex into a damage through the skill's launcher and stores it in
 * OutputDamage.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>Picks an attack of a combo.</summary>
public sealed class DamageSelectorTaskNode : TwoSideSkillNode
{
    public required ComboSharedVariable Combo { get; init; }

    public required IntSharedVariable AttackIndex { get; init; }

    public required DamageSharedVariable OutputDamage { get; init; }

    protected override void OnEnter()
    {
        var (attacks, index) = (Require(Combo).Attacks, AttackIndex.Value);
        // Indices run from 0 to Count - 1: with 3 attacks, 2 is the last that works and 3 throws
        // the error naming the graph.
        OutputDamage.Value = index < attacks.Count
            ? Context.Launcher.ConstructDamage(attacks[index])
            : throw new IndexOutOfRangeException($"combo {Context.Name} has only {attacks.Count} attacks, but you try get {index}");
    }
}
