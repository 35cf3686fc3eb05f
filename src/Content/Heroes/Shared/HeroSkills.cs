using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;

namespace Skyline.Content.Heroes.Shared;

/// <summary>Helpers for mapping a hero's owned skills to skill models.</summary>
public static class HeroSkills
{
    public static DecodedSkill Decode(string skill, params IEnumerable<ActiveSkillModel> moves) => new()
    {
        Id = new SkillId(skill), SkillLevels = [new SkillsStorage { ActiveSkills = [.. moves] }],
    };

    /// <summary>The moves of one button, in the order in which they are tried.</summary>
    public static SkillUsageSequence Button(string family, params IEnumerable<ActiveSkillModel> moves) =>
        new() { SkillFamily = family, FixedSequence = [.. moves] };

    public static SkillSequenceRule After(ActiveSkillModel skill, params IEnumerable<ActiveSkillModel> next) =>
        new() { Skill = skill, NextAvailableSkills = [.. next] };
}
