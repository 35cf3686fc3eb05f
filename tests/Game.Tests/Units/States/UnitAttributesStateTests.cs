/*
 * Covers a unit's set of attributes and the unit state built on top of it. The first tests change
 * the set directly and count its notices, then give it rules that switch attributes on their own.
 * The last two check how the state derives its flags and limits health, attack power and shield.
 */
using Skyline.Units.Attributes;
using Skyline.Units.States;

namespace Skyline.Tests.Units.States;

public sealed class UnitAttributesStateTests : UnitTest
{
    private static readonly UnitAttribute[] Both = [UnitAttributesUtility.Dying, UnitAttributesUtility.Dead];

    [Fact]
    public void Attributes_are_flags_and_each_change_notifies_once()
    {
        var state = new UnitAttributesState();
        var changes = 0;
        state.OnAttributesChanged += () => changes++;

        state.TryApply(UnitAttributesUtility.Dying);
        // Built anew from the same name, this equals the flag already set, so nothing changes and
        // no notice follows.
        state.TryApply(new UnitAttribute("Dying"));
        Assert.Equal(1, changes);

        // Only Dead is new here, and the whole batch gives a single notice. The repeat gives none.
        state.TryApply(Both);
        state.TryApply(Both);
        Assert.Equal(2, changes);
        Assert.Equal("|Dying|Dead|", $"{state}");

        state.TryRemove(UnitAttributesUtility.Dying);
        state.TryRemove(UnitAttributesUtility.Dying);
        Assert.Equal(3, changes);
        Assert.False(state.Has(UnitAttributesUtility.Dying));
        Assert.True(state.HasAny(Both));
    }

    [Fact]
    public void Rules_settle_within_the_call_whatever_their_order()
    {
        // Stunned follows from Evading, which follows from Moving.
        var state = new UnitAttributesState(
            Rule(UnitAttributesUtility.Stunned, UnitAttributesUtility.Evading),
            Rule(UnitAttributesUtility.Evading, UnitAttributesUtility.Moving));
        var changes = 0;
        state.OnAttributesChanged += () => changes++;

        // The dependent rule comes first in the list, so a single pass in that order would miss
        // Stunned. All three attributes must still arrive in this call, with one notice.
        state.TryApply(UnitAttributesUtility.Moving);
        Assert.Equal("|Moving|Evading|Stunned|", $"{state}");
        Assert.Equal(1, changes);

        state.Reset();
        Assert.Empty(state.Attributes);
        Assert.Equal(3, changes);
    }

    [Fact]
    public void Rules_that_switch_each_other_for_ever_are_given_up_and_named()
    {
        // The rules chase each other: without Evading, Stunned goes on; that brings Evading, which
        // takes Stunned off, which ends Evading, and so on. The constructor must stop and log both
        // names, and the state must accept attributes afterwards.
        var state = new UnitAttributesState(
            Rule(UnitAttributesUtility.Stunned, UnitAttributesUtility.Evading, AttributeConditionOperator.Excluded),
            Rule(UnitAttributesUtility.Evading, UnitAttributesUtility.Stunned));

        Assert.Contains(Logged, static line => line.Contains("Stunned, Evading"));
        state.TryApply(UnitAttributesUtility.Moving);
        Assert.True(state.Has(UnitAttributesUtility.Moving));
    }

    [Fact]
    public void A_state_follows_its_attributes_and_keeps_its_numbers_in_bounds()
    {
        var state = NewState();
        Assert.True(state is { IsOnGround: true, CanUseSkills: true, AttractivenessAsTarget: 1f });

        state.Attributes.TryApply([UnitAttributesUtility.InAir, UnitAttributesUtility.ForceInBattle, UnitAttributesUtility.Crouch]);
        Assert.True(state is { IsOnGround: false, IsSitting: true, InBattle.Value: true });

        state.InitHealthLimit(100);
        state.SpendHealth(130);
        Assert.Equal(0, state.Health.Value);
        state.ReceiveHealth(130);
        Assert.Equal(100, state.Health.Value);

        state.OnReceiveAttackPower += power => Story.Add($"{power}");
        state.InitAttackPower(30f);
        state.ReceiveAttackPower(10f);
        // 30 + 10 is cut to 33, the default limit in NewState, yet the event reports the full 10
        // received.
        Assert.Equal(33f, state.AttackPower.Value);
        Assert.Equal("10", Told());
    }

    [Theory]
    [InlineData(30f, -5f, 0f)]
    [InlineData(30f, 30.05f, 30f)]
    [InlineData(0.05f, 0f, 0f)]
    public void A_shield_ignores_small_changes_but_can_always_be_used_up(float pool, float amount, float left)
    {
        var state = NewState();
        // Starting one above the pool makes the next step large enough to count, even for a pool
        // of 0.05. From there 30 to 30.05 is ignored as too small, while 0.05 to 0 is just as
        // small but must get through.
        state.SetAbsorbHealth(pool + 1f);
        state.SetAbsorbHealth(pool);
        state.SetAbsorbHealth(amount);
        Assert.Equal(left, state.AbsorbHealth.Value);
    }

    /// <summary>
    /// The attribute is on while the other one is present, or with Excluded while it is absent.
    /// </summary>
    private static CalculatedUnitAttributeCondition Rule(
        UnitAttribute attribute, UnitAttribute from, AttributeConditionOperator conditionOperator = AttributeConditionOperator.Included) =>
        new() { Attribute = attribute, Condition = new AttributesCondition { Attribute = from, Operator = conditionOperator } };
}
