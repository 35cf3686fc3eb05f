using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>A hero was lent a skill.</summary>
public sealed class CharacterSkillLentSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);
