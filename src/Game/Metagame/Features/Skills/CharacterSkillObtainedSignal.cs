using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>A hero was granted a skill.</summary>
public sealed class CharacterSkillObtainedSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);
