/*
 * Draws an index from the default random service and copies that element to the output. A source
 * that is not a list, or is empty, is logged and leaves the output as it was.
 */
using System.Collections;
using Skyline.Skills.Graph.Variables;
using Skyline.Utilities.Diagnostics;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Graph.Nodes.Members;

/// <summary>Picks a random element of a list.</summary>
public sealed class SelectRandomArrayElementTaskNode : TwoSideSkillNode
{
    public required SharedVariable Array { get; init; }

    public required SharedVariable OutputElement { get; init; }

    protected override void OnEnter()
    {
        if (Array.GetValue() is not IList list)
        {
            DevLogs.LogError("Field is not array");
        }
        else if (list.Count == 0)
        {
            DevLogs.LogError("Index(0) is out of range(0)");
        }
        else
        {
            // Range has to exclude its upper bound here, since Count is one past the last index.
            OutputElement.SetValue(list[RandomServiceProvider.GetDefault().Range(0, list.Count)]);
        }
    }
}
