using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>The unit gains a passive skill for good.</summary>
public sealed class PassiveSkillReaction(IUnit unit) : UnitReaction<PassiveSkillReactionData>(unit)
{
    protected override void Start()
    {
        Unit.CombatManager.PassiveSkills.Add(Data.Skill);
        Complete();
    }
}
