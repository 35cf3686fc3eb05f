/*
 * Looks up a bone of the acting unit and stores it, with a given name taking precedence over
 * HumanBone.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Members;

/// <summary>Picks a unit's bone, by its name if one is given.</summary>
public sealed class SelectBoneTaskNode : UnitTaskNode
{
    public BoneSharedVariable HumanBone { get; init; } = new();

    public StringSharedVariable CustomBone { get; init; } = new();

    public required TransformSharedVariable BoneOutput { get; init; }

    /// <summary>
    /// A null and an empty name both fail the length pattern and fall to HumanBone.
    /// </summary>
    protected override void OnEnter() =>
        BoneOutput.Value = CustomBone.Value is { Length: > 0 } name
            ? Actor.Animator.GetBone(name)
            : Actor.Animator.GetBone(HumanBone.Value);
}
