/*
 * Adds a newly named object to the scenes, hangs it under ObjectParent when that is set, and hands
 * it on through ObjectOutput.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Creates an empty object at the world's origin.</summary>
public sealed class CreateObjectTaskNode : TwoSideSkillNode
{
    public required StringSharedVariable ObjectName { get; init; }

    public TransformSharedVariable ObjectParent { get; init; } = new();

    public required TransformSharedVariable ObjectOutput { get; init; }

    protected override void OnEnter()
    {
        var created = Runtime.Current.Scenes.Add(new SceneObject(Require(ObjectName)));
        if (ObjectParent.Value is { } parent)
        {
            created.SetParent(parent);
        }

        // Each entry makes another object; the variable then refers only to the newest one.
        ObjectOutput.Value = created;
    }
}
