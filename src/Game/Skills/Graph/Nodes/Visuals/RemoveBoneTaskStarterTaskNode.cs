using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Takes a bone out of a unit's skinned meshes, so that what hangs on it disappears.</summary>
public sealed class RemoveBoneTaskStarterTaskNode : UnitTaskNode
{
    public required TransformSharedVariable Bone { get; init; }

    protected override void OnEnter()
    {
        foreach (var skin in Actor.Animator.SelectedSkins)
        {
            skin.RemoveBone(Require(Bone).Name);
        }
    }
}
