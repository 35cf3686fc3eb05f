using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Base class of skill signals.</summary>
public abstract class SkillSignal(SkillId skillId, int skillLevel)
{
    public SkillId SkillId { get; } = skillId;

    public int SkillLevel { get; } = skillLevel;
}

/// <summary>A hero was granted a skill.</summary>
public sealed class CharacterSkillObtainedSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);

/// <summary>A hero was lent a skill.</summary>
public sealed class CharacterSkillLentSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);

/// <summary>The loan of a hero's skill has ended.</summary>
public sealed class CharacterSkillReturnedSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);

/// <summary>A gadget was granted a skill.</summary>
public sealed class GadgetSkillObtainedSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);
