using Skyline.Presentation.Input;

namespace Skyline.Skills.Framework;

/// <summary>Turns the player's buttons, or an enemy's wishes, into skills.</summary>
public interface ISkillTaskManager
{
    void Initialize();

    void HandleEvent(string familyName, ButtonState state, float duration);

    IActiveSkill? GetPreparedSkill(string familyName);

    SkillResponseType StartSkill(IActiveSkill skill, ButtonState state, params object[] args);
}
