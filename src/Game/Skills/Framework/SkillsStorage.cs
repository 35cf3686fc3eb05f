using Skyline.Skills.Framework.Passive;

namespace Skyline.Skills.Framework;

/// <summary>What one level of an owned skill gives a unit.</summary>
public sealed class SkillsStorage : IActiveSkillsStorage, IPassiveSkillsStorage
{
    public List<ActiveSkillModel> ActiveSkills { get; init; } = [];

    public List<PassiveSkillModel> PassiveSkills { get; init; } = [];
}
