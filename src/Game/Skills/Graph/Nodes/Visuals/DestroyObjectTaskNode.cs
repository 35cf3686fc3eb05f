using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Destroys an object, if there is one.</summary>
public sealed class DestroyObjectTaskNode : TwoSideSkillNode
{
    public required TransformSharedVariable ObjectForDelete { get; init; }

    protected override void OnEnter() => ObjectForDelete.Value?.Destroy();
}
