namespace Skyline.Skills.Framework;

/// <summary>How a skill or a reaction is doing.</summary>
public enum SkillStatus
{
    Inactive,
    Failed,
    Success,
    Running,
}
