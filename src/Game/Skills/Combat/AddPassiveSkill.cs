using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat;

/// <summary>Gives its unit a passive skill, and completes at once.</summary>
public sealed class AddPassiveSkill(IUnit unit, AddPassiveSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<AddPassiveSkillModel>(unit, data, configProviderService)
{
    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        Unit.CombatManager.PassiveSkills.Add(Data.PassiveSkill);
        SkillComplete();
        yield break;
    }
}
