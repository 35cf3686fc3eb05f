/*
 * Completes within Start, so the next queued reaction begins in the same call; nothing here
 * removes the skill again.
 */
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>Permanently adds a passive skill.</summary>
public sealed class PassiveSkillReaction(IUnit unit) : UnitReaction<PassiveSkillReactionData>(unit)
{
    protected override void Start()
    {
        Unit.CombatManager.PassiveSkills.Add(Data.Skill);
        Complete();
    }
}
