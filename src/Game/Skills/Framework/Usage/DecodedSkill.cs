using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Skills.Framework.Usage;

/// <summary>An owned skill, level by level.</summary>
public sealed class DecodedSkill
{
    public required SkillId Id { get; init; }

    public List<SkillsStorage> SkillLevels { get; init; } = [];
}
