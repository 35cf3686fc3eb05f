using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>A hero has a skill, or a higher level of it.</summary>
public readonly record struct CharacterSkillObtainedSignal(SkillId SkillId, int SkillLevel);
