using Skyline.Presentation.Input;

namespace Skyline.Skills.Framework;

/// <summary>Turns player input or AI requests into skill use.</summary>
public interface ISkillTaskManager
{
    void Initialize();

    void HandleEvent(string familyName, ButtonState state, float duration);

    IActiveSkill? GetPreparedSkill(string familyName);

    SkillResponseType StartSkill(IActiveSkill skill, ButtonState state, params object[] args);
}
