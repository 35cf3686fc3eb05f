using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Traversal.Swinging;

/// <inheritdoc cref="ReleaseWebSwingJumpSkillModel"/>
public sealed class ReleaseWebSwingJumpSkill(IUnit unit, ReleaseWebSwingJumpSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<ReleaseWebSwingJumpSkillModel>(unit, data, configProviderService)
{
    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        UnitUtils.ResetSkinLookDirection(Unit);
        UnitBody.Velocity = Data.WebSwingingSkill.GetThrow(Data.Angle, UnitBody.Forward * Data.Velocity);
        if (Data.WebSwingingSkill.GetCompleteConfig(Data.Angle, RandomServiceProvider.GetDefault()) is { } release)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.PlayingWebJumpAnimation);
            yield return StartTrigger(release.ReleaseAnimation);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill() => Unit.State.Attributes.TryRemove(UnitAttributesUtility.PlayingWebJumpAnimation);
}
