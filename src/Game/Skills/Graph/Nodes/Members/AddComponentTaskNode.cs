/*
 * Resolves a type from its name, then publishes the object's first component of that type, or a
 * new one.
 */
using Skyline.Engine.Scenes;
using Skyline.Skills.Graph.Variables;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Graph.Nodes.Members;

/// <summary>Finds a component on an object by the name of its type, or adds one.</summary>
public sealed class AddComponentTaskNode : TwoSideSkillNode
{
    public required TransformSharedVariable ObjectTransform { get; init; }

    public required StringSharedVariable ComponentName { get; init; }

    public ComponentSharedVariable OutputComponent { get; init; } = new();

    protected override void OnEnter()
    {
        // An unresolved name ends the step before the object is read, and the output keeps its
        // former value.
        if (GraphMembers.FindComponent(ComponentName) is not { } type)
        {
            DevLogs.LogError("Attempt add empty component");
            return;
        }

        var owner = Require(ObjectTransform);
        // IsInstanceOfType also accepts derived types, so a subclass already present is reused. A
        // new one needs a public parameterless constructor.
        OutputComponent.Value = owner.Components.FirstOrDefault(type.IsInstanceOfType)
            ?? owner.Add((Component)Activator.CreateInstance(type)!);
    }
}
