/*
 * Asks the condition node at its port once for each step of OnUpdate, and ends when the answer
 * differs from Invert.
 */
using System.Collections;

namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Waits until a condition node answers true, or false when inverted.</summary>
public sealed class WaitUntilTaskNode : TwoSideSkillNode
{
    public bool Invert { get; init; }

    public ConditionTaskNode? ConditionNode { get => GetConditionalOutputNode("condition"); init => Connect("condition", value!); }

    /// <summary>
    /// A missing condition node counts as false, which ends the wait at once if Invert is set.
    /// </summary>
    public bool Condition => ConditionNode?.Condition == true;

    public bool IsConditionSuccess => Condition != Invert;

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        while (!IsConditionSuccess)
        {
            yield return null;
        }
    }
}
