namespace Skyline.Skills.Framework;

/// <summary>What the two sets of a unit's skills have in common.</summary>
public interface ISkillManager
{
    void Initialize();

    void Clear();
}
