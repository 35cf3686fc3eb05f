using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Tells of a skill and the level it has now.</summary>
public abstract class SkillSignal(SkillId skillId, int skillLevel)
{
    public SkillId SkillId { get; } = skillId;

    public int SkillLevel { get; } = skillLevel;
}
