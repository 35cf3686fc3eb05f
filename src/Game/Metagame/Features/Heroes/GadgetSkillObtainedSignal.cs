using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>A gadget has a skill, or a higher level of it.</summary>
public readonly record struct GadgetSkillObtainedSignal(SkillId SkillId, int SkillLevel);
