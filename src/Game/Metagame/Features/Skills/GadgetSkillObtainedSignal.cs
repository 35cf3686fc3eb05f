using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>A gadget was granted a skill.</summary>
public sealed class GadgetSkillObtainedSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);
