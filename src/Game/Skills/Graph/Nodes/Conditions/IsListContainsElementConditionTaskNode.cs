/*
 * Looks the element's value up in the list and branches on the answer.
 */
using System.Collections;
using Skyline.Skills.Graph.Variables;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when a list holds an element.</summary>
public sealed class IsListContainsElementConditionTaskNode : ConditionTaskNode
{
    public required SharedVariable Array { get; init; }

    public required SharedVariable Element { get; init; }

    /// <summary>
    /// A value that is null or no IList gives false; a null element is looked up like any other.
    /// </summary>
    protected override bool ConditionResult => Array.GetValue() is IList list && list.Contains(Element.GetValue());

    protected override bool IsAvailableToStart => Next is not null;
}
