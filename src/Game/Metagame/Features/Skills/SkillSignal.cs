using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Base class of skill signals.</summary>
public abstract class SkillSignal(SkillId skillId, int skillLevel)
{
    public SkillId SkillId { get; } = skillId;

    public int SkillLevel { get; } = skillLevel;
}
