using Skyline.Skills.Traversal.Climbing;

namespace Skyline.Movement.States.Climbing;

/// <summary>How a unit gets from the ground onto a wall.</summary>
public sealed class BeginClimbMoveStateSettings
{
    public BeginClimbSkillModel? BeginClimbSkill { get; init; }
}
