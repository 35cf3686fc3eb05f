/*
 * Sends the configured damage when the throw animation reaches its hit event, provided a target is
 * found at that moment.
 */
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Units;

namespace Skyline.Skills.Combat.Ground;

/// <summary>Throws dust at the target and at those around it.</summary>
public sealed class GroundDustThrowSkill(IUnit unit, GroundDustThrowSkillModel data, IConfigProviderService configProviderService)
    : AbstractGroundAttackSkill<GroundDustThrowSkillModel>(unit, data, configProviderService)
{
    protected override AnimatorTriggerInfo Animation => Data.GroundDustThrowAnimation;

    protected override void AnimatorEventsListener(string eventName)
    {
        // The target only decides whether damage is sent; it isn't passed on, so the reach comes
        // from the damage's own box.
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && SelectedTarget is not null)
        {
            Unit.CombatManager.TrySendDamage(ConstructDamage(Data.SentDamage));
        }
    }
}
