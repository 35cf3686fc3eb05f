/*
 * Clears the output, then copies one element into it if the source variable holds a list.
 */
using System.Collections;
using Skyline.Skills.Graph.Variables;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Graph.Nodes.Members;

/// <summary>Picks an element of a list; past its end, the output is emptied.</summary>
public sealed class SelectArrayElementTaskNode : TwoSideSkillNode
{
    public required SharedVariable Array { get; init; }

    public IntSharedVariable ElementIndex { get; init; } = new();

    public required SharedVariable OutputElement { get; init; }

    protected override void OnEnter()
    {
        // Cleared first, so that a wrong type or an index past the end leaves no element of an
        // earlier run behind.
        OutputElement.SetValue(null);
        if (Array.GetValue() is not IList list)
        {
            DevLogs.LogError("Field is not array");
        }
        else if (ElementIndex.Value < list.Count)
        {
            // With a Count of 3, index 2 gets here, while 3 leaves the output empty.
            OutputElement.SetValue(list[ElementIndex.Value]);
        }
    }
}
