using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>The loan of a hero's skill has ended.</summary>
public sealed class CharacterSkillReturnedSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);
