using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Melee;

/// <summary>Deals the unit a fatal hit for which nobody is credited.</summary>
public sealed class SuicideSkill(IUnit unit, SuicideSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<SuicideSkillModel>(unit, data, configProviderService)
{
    public override bool IsAvailable(string family, ButtonState buttonState) => true;

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        Unit.CombatManager.TakeHit(ConstructFatalDamage());
        yield return null;
        SkillComplete();
    }

    private DamageObject ConstructFatalDamage()
    {
        var damage = ConstructDamage(Data.FatalDamage);
        damage.Data.Damage = int.MaxValue;
        damage.TemporaryData.Inflictor = null;
        damage.TemporaryData.Priority = int.MaxValue;
        return damage;
    }
}
