using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Skills;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds while a skill of a hero or a gadget can be bought.</summary>
public sealed class CanLevelUpSkillCondition(SkillId skillId) : TutorialCondition
{
    private ICharacterSkillService _heroSkills = null!;
    private IGadgetSkillService _gadgetSkills = null!;

    [Inject]
    public void Construct(ICharacterSkillService heroSkills, IGadgetSkillService gadgetSkills)
    {
        _heroSkills = heroSkills;
        _gadgetSkills = gadgetSkills;
    }

    protected override bool Check() => _heroSkills.CanObtain(skillId) || _gadgetSkills.CanObtain(skillId);
}
