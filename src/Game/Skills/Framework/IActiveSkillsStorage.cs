namespace Skyline.Skills.Framework;

/// <summary>Anything that lists active skills for a unit.</summary>
public interface IActiveSkillsStorage
{
    List<ActiveSkillModel> ActiveSkills { get; }
}
