namespace Skyline.Skills.Framework;

/// <summary>A skill as it is authored.</summary>
public abstract class SkillModel
{
    public string Key { get; init; } = "";

    /// <summary>The button or the request that the skill answers to.</summary>
    public string SkillFamily { get; set; } = "";

    /// <summary>Names the skill among all skills of a unit.</summary>
    public abstract string SkillKey { get; }
}
