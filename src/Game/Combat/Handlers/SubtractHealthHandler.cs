using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Engine.Core.Signals;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Units.Services;
using Skyline.Units.Stats;

namespace Skyline.Combat.Handlers;

/// <summary>Turns a damage into lost health, and decides whether it kills.</summary>
public sealed class SubtractHealthHandler(
    IUnit unit,
    ICombatMessagesReceiver combatMessagesReceiver,
    IComboMeterInfoProvider comboMeterInfoProvider,
    IConfigProviderService configProviderService,
    IActiveEnemyProvider activeEnemyProvider,
    SignalBus gameSignalBus) : ConditionalDamageHandler(unit)
{
    private const float HealthPerFocus = 10f;

    /// <summary>A unit's anchor and its weight must outlast the skills that set them, or the next blow throws a dying brute.</summary>
    private static readonly UnitAttribute[] Lasting = [UnitAttributesUtility.StaticUnit, UnitAttributesUtility.IgnoreKnockDown];

    public override string Name => "Subtract health";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        !(Unit.Team == UnitType.Player ? KillsPlayer(receivedDamage) : KillsEnemy(receivedDamage));

    private static bool HasReactionsWithDeathValidation(DamageObject damage) =>
        !damage.HasAttributes(DamageAttributesUtility.IgnoreDeathValidationReactions)
        && damage.Reactions.Reactions.Exists(static reaction => reaction.HasDeathValidator);

    private static float GetFocus(DamageObject damage, int amount, IUnit inflictor)
    {
        if (damage.HasAttributes(DamageAttributesUtility.NoFocus))
        {
            return 0f;
        }

        var bonus = inflictor.Stats.GetStat(StatsUtility.ATTACK_POWER_HEALTH_BONUS_SCALER);
        if (damage.HasAttributes(DamageAttributesUtility.ComboFinished))
        {
            bonus += inflictor.Stats.GetStat(StatsUtility.ATTACK_POWER_COMBO_BONUS_SCALER);
        }

        return amount / HealthPerFocus * (1f + bonus);
    }

    private bool KillsPlayer(DamageObject damage)
    {
        comboMeterInfoProvider.OnPlayerDamageReceived();
        var taken = Subtract(damage, (int)damage.Data.Damage);
        if (taken > 0)
        {
            ShowNumber(damage, taken);
        }

        if (Unit.Health.CurrentHp > 0f)
        {
            return false;
        }

        Unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        if (HasReactionsWithDeathValidation(damage))
        {
            return false;
        }

        Unit.DeathHandler.RequestDeath(false);
        return true;
    }

    private bool KillsEnemy(DamageObject damage)
    {
        var amount = (int)MathF.Round(damage.Data.Damage, MidpointRounding.ToEven);
        if (Unit.Health.CurrentHp > 0f)
        {
            HitEnemy(damage, amount);
        }

        var ignoresKnockDown = UnitUtils.HasAttribute(Unit, UnitAttributesUtility.IgnoreKnockDown);
        if (Unit.Health.CurrentHp > 0f)
        {
            return false;
        }

        ClearSkills();
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        if (HasReactionsWithDeathValidation(damage))
        {
            return false;
        }

        if (amount > 0)
        {
            ShowNumber(damage, amount);
        }

        if (!ignoresKnockDown
            && (damage.HasAttributes(DamageAttributesUtility.KnockDown) || damage.HasAttributes(DamageAttributesUtility.ComboFinished)))
        {
            // The knockdown handles the death itself.
            Unit.CombatManager.ReactionManager.InterruptAll();
            Unit.CombatManager.StartReactions(new KnockdownReactionData());
        }
        else
        {
            if (ignoresKnockDown)
            {
                // The flinch of the blow that has killed him would hold his fall back.
                Unit.CombatManager.ReactionManager.InterruptAll();
            }

            Unit.DeathHandler.RequestDeath(false);
        }

        TryPlayEnemyDeadSlowMotion();
        return true;
    }

    private void HitEnemy(DamageObject damage, int amount)
    {
        if (Unit.Team == UnitType.Enemy)
        {
            comboMeterInfoProvider.OnEnemyHit();
        }

        Subtract(damage, amount);
        if (damage.TemporaryData.Inflictor is not { } inflictor)
        {
            return;
        }

        var focus = GetFocus(damage, amount, inflictor);
        if (focus > 0f)
        {
            inflictor.State.ReceiveAttackPower(focus);
        }

        if (amount > 0)
        {
            ShowNumber(damage, amount);
        }
    }

    private int Subtract(DamageObject damage, int amount)
    {
        var taken = Unit.Health.Subtract(amount);
        Unit.Events.Fire(new SubtractHealthSignal(taken));
        gameSignalBus.Fire(new SubtractUnitHealthSignal(Unit, damage.TemporaryData.Inflictor, taken, damage.Data.Attributes));
        return taken;
    }

    private void ShowNumber(DamageObject damage, int number) =>
        combatMessagesReceiver.BuildMessage(Unit, damage.Data.Attributes, Unit, number, damage.TemporaryData.Inflictor);

    private void ClearSkills()
    {
        UnitAttribute[] lasting = [.. Lasting.Where(Unit.State.Attributes.Has)];
        Unit.CombatManager.ActiveSkills.Clear();
        Unit.CombatManager.PassiveSkills.Clear();
        Unit.State.Attributes.TryApply(lasting);
    }

    private void TryPlayEnemyDeadSlowMotion()
    {
        if (configProviderService.Get<ImpactEffectsSettings>()!.ForKill(activeEnemyProvider.ActiveEnemy.Count) is { } slowMotion)
        {
            Unit.Animator.SlowMotion(slowMotion);
        }
    }
}

/// <summary>Puts a <see cref="SubtractHealthHandler"/> into a chain.</summary>
public sealed class SubtractHealthHandlerBuilder : DamageHandlerBuilder<SubtractHealthHandler>;
