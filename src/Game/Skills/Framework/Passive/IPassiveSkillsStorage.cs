namespace Skyline.Skills.Framework.Passive;

/// <summary>Anything that lists passive skills for a unit.</summary>
public interface IPassiveSkillsStorage
{
    List<PassiveSkillModel> PassiveSkills { get; }
}
