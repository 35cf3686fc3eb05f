using Skyline.Engine.Animation;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a humanoid bone.</summary>
public sealed class BoneSharedVariable(HumanBone value = default) : GenericSharedVariable<HumanBone>(value)
{
    public static implicit operator BoneSharedVariable(HumanBone value) => new(value);

    public static implicit operator HumanBone(BoneSharedVariable variable) => variable.Value;
}
