/*
 * Applies or removes one attribute on entry, as AddAttribute says.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitChanges;

/// <summary>Adds an attribute to a unit, or removes it.</summary>
public sealed class SetUnitAttributeTaskNode : UnitTaskNode
{
    public required UnitAttributeSharedVariable Attribute { get; init; }

    public bool AddAttribute { get; init; }

    protected override void OnEnter()
    {
        // The result of either Try call is dropped, so the node ends the same way whether or not
        // it reports a change.
        if (AddAttribute)
        {
            Actor.State.Attributes.TryApply(Require(Attribute));
        }
        else
        {
            Actor.State.Attributes.TryRemove(Require(Attribute));
        }
    }
}
