using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Melee;

/// <summary>Holds a defensive pose for a fixed time. Reducing the damage is up to the hit rules.</summary>
public sealed class BlockSkill(IUnit unit, BlockSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<BlockSkillModel>(unit, data, configProviderService)
{
    private const string DefendTriggerKey = UnitAnimatorUtility.DefendTransitionTrigger;

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        Unit.Animator.ToggleTrigger(DefendTriggerKey);
        Unit.Animator.SetTrigger(Data.BlockAnimation);
        yield return Wait.Seconds(Data.BlockDuration);
        SkillComplete();
    }

    protected override void FinalizeSkill() => Unit.Animator.ResetTrigger(DefendTriggerKey);
}
