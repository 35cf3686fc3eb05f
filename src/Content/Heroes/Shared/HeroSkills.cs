using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Framework.Passive.Stats;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Shared;

/// <summary>Helpers for mapping a hero's owned skills to skill models.</summary>
public static class HeroSkills
{
    public static DecodedSkill Decode(string skill, params IEnumerable<ActiveSkillModel> moves) => new()
    {
        Id = new SkillId(skill), SkillLevels = [new SkillsStorage { ActiveSkills = [.. moves] }],
    };

    public static DecodedSkill Decode(string skill, IEnumerable<ActiveSkillModel> moves, PassiveSkillModel passive) => new()
    {
        Id = new SkillId(skill),
        SkillLevels = [new SkillsStorage { ActiveSkills = [.. moves], PassiveSkills = [passive] }],
    };

    /// <summary>A tree entry that adds to one of the hero's stats.</summary>
    public static DecodedSkill Upgrade(string skill, string stat, float amount) => Decode(skill, [], Raise(skill, stat, amount));

    /// <summary>A tree entry that adds to one of a move's stats.</summary>
    public static DecodedSkill Upgrade(string skill, ActiveSkillModel move, string stat, float amount) => Decode(
        skill,
        [],
        new SetSkillStatsPassiveSkillModel { Key = skill, ModifiedSkill = move, Operations = [new(stat, amount, StatOperation.Plus)] });

    public static SetUnitStatsPassiveSkillModel Raise(string key, string stat, float amount) =>
        new() { Key = key, Stats = [new(stat, amount, StatOperation.Plus)] };

    /// <summary>The moves of one button, in the order in which they are tried.</summary>
    public static SkillUsageSequence Button(string family, params IEnumerable<ActiveSkillModel> moves) =>
        new() { SkillFamily = family, FixedSequence = [.. moves] };

    /// <summary>What may follow or cut a skill, in the order in which it is tried: what is held before what is also tapped.</summary>
    public static SkillSequenceRule After(ActiveSkillModel skill, params IEnumerable<ActiveSkillModel> next) =>
        new() { Skill = skill, NextAvailableSkills = [.. next] };
}
