using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>Settings of a <see cref="QuillonAutoJumpPassiveSkill"/>.</summary>
public sealed class QuillonAutoJumpPassiveSkillModel : PassiveSkillModel
{
    /// <summary>A slower hero just steps off.</summary>
    public float MinimalVelocityToJump { get; init; }

    /// <summary>How far ahead it looks for the edge.</summary>
    public float DistanceToEdgeToJump { get; init; }

    /// <summary>The leap; the hero must own it.</summary>
    public required GromdarJumpSkillModel JumpSkillModel { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new QuillonAutoJumpPassiveSkill(this, unit);
}
