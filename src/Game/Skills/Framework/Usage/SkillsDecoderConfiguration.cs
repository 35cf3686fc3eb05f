using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Framework.Passive;

namespace Skyline.Skills.Framework.Usage;

/// <summary>For each owned skill and level the skills that a unit gets.</summary>
public sealed class SkillsDecoderConfiguration
{
    public List<DecodedSkill> DecodedSkills { get; init; } = [];

    /// <summary>Levels beyond the list count as its ends; an unknown skill gives nothing.</summary>
    public SkillsStorage GetDecodedSkill(SkillId skillId, int level)
    {
        var levels = DecodedSkills.Find(skill => skill.Id == skillId)?.SkillLevels;
        return levels is { Count: > 0 } ? levels[Math.Clamp(level - 1, 0, levels.Count - 1)] : new SkillsStorage();
    }

    public List<ActiveSkillModel> GetActiveSkills(SkillId skillId, int level) => GetDecodedSkill(skillId, level).ActiveSkills;

    public List<PassiveSkillModel> GetPassiveSkills(SkillId skillId, int level) => GetDecodedSkill(skillId, level).PassiveSkills;
}
