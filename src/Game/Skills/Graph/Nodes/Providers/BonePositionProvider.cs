/*
 * Looks up the bone at each read, so a change of unit or bone takes effect; the unit must have
 * that bone.
 */
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>The position of a unit's bone.</summary>
public sealed class BonePositionProvider : AbstractPositionProviderTaskNode
{
    public required UnitSharedVariable Unit { get; init; }

    public required BoneSharedVariable Bone { get; init; }

    public override Vector3 Position => Require(Unit).Animator.GetBone(Bone.Value)!.Position;
}
