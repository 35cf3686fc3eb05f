using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>Forces the unit to use a skill, and lasts as long as the skill.</summary>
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
