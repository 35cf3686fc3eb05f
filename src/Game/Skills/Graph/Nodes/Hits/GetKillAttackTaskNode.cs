/*
 * Searches the combo forward, from the attack after the current one, for the KnockDown attribute
 * and writes the index found.
 */
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>Finds a combo's next attack that knocks down; without one, the output keeps its value.</summary>
public sealed class GetKillAttackTaskNode : TwoSideSkillNode
{
    public required ComboSharedVariable Combo { get; init; }

    public required IntSharedVariable CurrentAttackIndex { get; init; }

    public required IntSharedVariable OutputAttackIndex { get; init; }

    protected override void OnEnter()
    {
        var (attacks, next) = (Require(Combo).Attacks, CurrentAttackIndex.Value + 1);
        // Past the end the last attack is taken unsearched: with 4 attacks and current index 3,
        // next is 4 and the result is 3.
        var found = next >= attacks.Count
            ? attacks.Count - 1
            : attacks.FindIndex(next, static attack => attack.HasAttributes(DamageAttributesUtility.KnockDown));
        // No match, or an empty combo, gives -1 and writes nothing.
        if (found >= 0)
        {
            OutputAttackIndex.Value = found;
        }
    }
}
