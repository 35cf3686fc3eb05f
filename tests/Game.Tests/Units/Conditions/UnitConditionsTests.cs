using Skyline.Skills.Graph;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Tests.Units.Conditions;

public sealed class UnitConditionsTests : UnitTest
{
    private static readonly IUnitCondition Yes = new UnitAndCondition();
    private static readonly IUnitCondition No = new UnitFalseCondition();

    [Fact]
    public void Conditions_ask_for_what_they_say()
    {
        var unit = NewUnit();
        unit.State.InitHealthLimit(100);
        unit.State.SetHealth(50);
        unit.State.HealthStage = 2;
        unit.State.Attributes.TryApply(UnitAttributesUtility.Stunned);

        (IUnitCondition Condition, bool IsPassed)[] table =
        [
            (Yes, true),
            (new UnitOrCondition(), false),
            (new UnitAndCondition { AndConditions = [Yes, No] }, false),
            (new UnitOrCondition { OrConditions = [No, Yes] }, true),
            (new UnitHealthCondition { Health = 0.5f }, false),
            (new UnitHealthCondition { Health = 0.49f }, true),
            (new UnitHealthStageCondition { UnitStage = LogicOperator.MoreOrEqual, Stage = 2 }, true),
            (new UnitHealthStageCondition { UnitStage = LogicOperator.Less, Stage = 2 }, false),
            (new UnitAttributesCondition { AttributesCondition = new AttributesCondition { Attribute = new("Stunned") } }, true),
            (new UnitAttributesCondition { AttributesCondition = new AttributesCondition { Attribute = new("stunned") } }, false),
            (new WeaponCondition { IsEquipped = false }, true),
            (new WeaponCondition { IsEquipped = true }, false),
        ];
        Assert.All(table, entry => Assert.Equal(entry.IsPassed, entry.Condition.IsPassed(unit)));
    }

    [Fact]
    public void A_hit_pierces_by_its_own_attributes_and_by_the_unit()
    {
        var knockDown = new DamageAttributeCondition { Attribute = DamageAttributesUtility.KnockDown };
        var unit = NewUnit();

        Assert.True(new CanPierceDamageCondition().IsPassed(unit, []));
        Assert.True(new CanPierceDamageCondition { AttackCondition = knockDown }.IsPassed(unit, [DamageAttributesUtility.KnockDown]));
        Assert.False(new CanPierceDamageCondition { AttackCondition = knockDown }.IsPassed(unit, []));
        Assert.False(new CanPierceDamageCondition { AttributesCondition = No }.IsPassed(unit, []));
    }
}
