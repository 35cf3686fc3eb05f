namespace Skyline.Skills.Framework;

/// <summary>What came of asking for a skill.</summary>
public enum SkillResponseType
{
    Available,
    ErrorUsage,
    SuccessUsage,
}
