using Skyline.Engine.Animation;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Queries;

/// <summary>Reads a bone's position and the look direction of a unit.</summary>
public sealed class UnitParametersTaskNode : UnitTaskNode
{
    public Vector3SharedVariable? BonePosition { get; init; }

    public Vector3SharedVariable? LookDirection { get; init; }

    public HumanBone Bone { get; init; }

    protected override void OnEnter()
    {
        BonePosition?.Value = Actor.Animator.GetBone(Bone)!.Position;
        LookDirection?.Value = Actor.Body.Forward;
    }
}
