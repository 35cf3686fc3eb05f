using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>The unit uses a skill, whether it wants to or not, and the reaction lasts as long.</summary>
public sealed class ActiveSkillReaction(IUnit unit) : UnitReaction<ActiveSkillReactionData>(unit)
{
    private IActiveSkillsManager Skills => Unit.CombatManager.ActiveSkills;

    protected override void Start()
    {
        Skills.InterruptAll();
        var skill = Skills.Add(Data.Skill);
        skill.SubscribeOnSetStatus(OnStatusChanged);
        skill.Use(ButtonState.None);
    }

    protected override void OnComplete()
    {
        Skills.Get(Data.Skill).UnSubscribeOnSetStatus(OnStatusChanged);
        Skills.Remove(Data.Skill);
    }

    protected override void OnInterrupt() => OnComplete();

    private void OnStatusChanged(SkillStatus status)
    {
        if (status == SkillStatus.Success)
        {
            Complete();
        }
        else if (status == SkillStatus.Failed)
        {
            Interrupt();
        }
    }
}
