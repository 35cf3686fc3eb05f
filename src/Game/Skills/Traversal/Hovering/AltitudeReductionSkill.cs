using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Hovering;

/// <summary>Gives the hover's down button a skill to show. It is never available: the hover reads the button itself.</summary>
public sealed class AltitudeReductionSkill(IUnit unit, AltitudeReductionSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<AltitudeReductionSkillModel>(unit, data, configProviderService)
{
    public override bool IsAvailable(string family, ButtonState buttonState) => false;

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        yield return null;
        SkillComplete();
    }
}
