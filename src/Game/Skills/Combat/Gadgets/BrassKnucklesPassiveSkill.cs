/*
 * Ties two unit attributes to a pool of charges, and lets those attributes decide what the hero
 * wears. Enabling subscribes to the unit's events and fills the charges, which applies the
 * attributes; a change of attributes then runs RefreshEquipment. A base attack that is sent
 * schedules TakeCharge for the end of the frame, and SubtractCharge removes both attributes once
 * less than one charge is left. Disabling has to undo all of this.
 */
using Skyline.Combat.Damage;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>The gadget that makes a few base attacks hit harder, and recharges while the hero doesn't use them.</summary>
public sealed class BrassKnucklesPassiveSkill(BrassKnucklesPassiveSkillModel model, IUnit unit)
    : AbstractChargesPassiveSkill<BrassKnucklesPassiveSkillModel>(model, unit)
{
    /// <summary>
    /// Removed together when the charges run out or the skill is disabled, although the second is
    /// applied only with its upgrade.
    /// </summary>
    private static readonly UnitAttribute[] Attributes = [UnitAttributesUtility.BrassKnuckles, UnitAttributesUtility.BannedTechnique];

    /// <summary>
    /// Stays on the unit from enabling to disabling, however many charges are left; running out of
    /// charges removes only the attributes. Kept in a field because removal needs the same
    /// instance.
    /// </summary>
    private readonly UpdateStatsDecorator _boostAttackDecorator =
        new(new StatOperationModel(StatsUtility.GADGET_BRASS_KNUCKLES_DAMAGE_INCREASE, model.BaseAttackBoost, StatOperation.Plus));

    private readonly CoroutineContainer _punch = new();

    /// <summary>
    /// The cast drops fractions: a base of 3 and a stat of 1.9 give 4.
    /// </summary>
    public override int MaxCharges => base.MaxCharges + (int)Unit.Stats.GetStat(StatsUtility.GADGET_BRASS_KNUCKLES_MAX_CHARGES);

    public override float ChargeCooldown => base.ChargeCooldown - Unit.Stats.GetStat(StatsUtility.GADGET_BRASS_KNUCKLES_COOLDOWN_DECREASE);

    protected override void EnableOnUnit()
    {
        Unit.Stats.StatsChanged += OnStatsChanged;
        Unit.CombatManager.OnDamageSend += OnDamageSend;
        Unit.State.Attributes.OnAttributesChanged += RefreshEquipment;
        Unit.Stats.AddFirstModificator(_boostAttackDecorator);
        SetFullCharges();
    }

    protected override void DisableOnUnit()
    {
        Unit.Stats.StatsChanged -= OnStatsChanged;
        Unit.CombatManager.OnDamageSend -= OnDamageSend;
        Unit.State.Attributes.OnAttributesChanged -= RefreshEquipment;
        Unit.Stats.RemoveModificator(_boostAttackDecorator);
        // Cancels a charge still waiting for the end of the frame, which would otherwise be taken
        // after disabling.
        _punch.Stop();
        StopCharging();
        Unit.State.Attributes.TryRemove(Attributes);
        // Called by hand because the handler is already unsubscribed, so removing the attributes
        // no longer takes the equipment off.
        RefreshEquipment();
    }

    protected override void SetFullCharges()
    {
        base.SetFullCharges();
        Unit.State.Attributes.TryApply(UnitAttributesUtility.BrassKnuckles);
        if (Unit.Stats.GetStat(StatsUtility.GADGET_BRASS_KNUCKLES_BANNED_TECHNIQUE) > 0f)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.BannedTechnique);
        }
    }

    protected override void SubtractCharge()
    {
        base.SubtractCharge();
        if (GetCurrentCharges() < 1f)
        {
            Unit.State.Attributes.TryRemove(Attributes);
        }
    }

    /// <summary>One punch sends its damage to the target and to bystanders separately. The charge lasts for all of them.</summary>
    private void OnDamageSend(DamageObject damage)
    {
        if (damage.HasAttributes(Model.BaseAttackAttribute) && !_punch.IsPlaying)
        {
            // Waiting keeps the attributes on the unit until the frame's remaining hits are sent.
            // With three hits in one frame, the first starts the coroutine and the other two find
            // it playing, so one charge is taken.
            _punch.Start(CoroutineExtention.WaitForEndOfFrameAndStart(TakeCharge));
        }
    }

    private void OnStatsChanged(string[] names)
    {
        var isUpgraded = names.Contains(StatsUtility.GADGET_BRASS_KNUCKLES_MAX_CHARGES)
            || names.Contains(StatsUtility.GADGET_BRASS_KNUCKLES_COOLDOWN_DECREASE);
        // The technique upgrade refills even at full charges, because only SetFullCharges applies
        // its attribute. The other two stats refill only when a charge is missing.
        if ((isUpgraded && GetCurrentCharges() < MaxCharges) || names.Contains(StatsUtility.GADGET_BRASS_KNUCKLES_BANNED_TECHNIQUE))
        {
            SetFullCharges();
        }
    }

    private void RefreshEquipment()
    {
        var isWorn = Unit.State.InBattle.Value && UnitUtils.HasAttribute(Unit, UnitAttributesUtility.BrassKnuckles);
        foreach (var knuckle in Model.BrassKnuckleEquipments)
        {
            if (isWorn)
            {
                Unit.Equipment.Equip(knuckle);
            }
            else
            {
                Unit.Equipment.Remove(knuckle);
            }
        }
    }
}
