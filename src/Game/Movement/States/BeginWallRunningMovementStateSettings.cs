using Skyline.Skills.Framework;

namespace Skyline.Movement.States;

/// <summary>Going up onto a wall.</summary>
public sealed class BeginWallRunningMovementStateSettings
{
    public ActiveSkillModel? BeginWallRunningSkill { get; init; }
}
