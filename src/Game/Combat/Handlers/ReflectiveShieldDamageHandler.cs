/*
 * Gives two shields a chance at the hit. If the energetic shield service absorbs it, the chain
 * ends; otherwise the unit's absorb pool takes what it can and the hit goes on. The work is done
 * in CanHandleDamage, which CanStartNextHandler calls, so each call can spend the pool and lower
 * the damage.
 */
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Units;
using Skyline.Units.Services;

namespace Skyline.Combat.Handlers;

/// <summary>Lets shields absorb the hit.</summary>
public sealed class ReflectiveShieldDamageHandler(
    IUnit unit,
    IPlayerEnergeticShieldService energeticShieldService,
    ICombatMessagesReceiver combatMessagesReceiver,
    HitHaptics haptics) : ConditionalDamageHandler(unit)
{
    private const float StunShare = 0.5f;

    public override string Name => "Reflective Shield";

    public override bool CanHandleDamage(DamageObject receivedDamage)
    {
        if (energeticShieldService.TryAbsorbHits(Unit, receivedDamage))
        {
            return false;
        }

        var pool = Unit.State.AbsorbHealth.Value;
        if (pool > 0f)
        {
            Absorb(receivedDamage, pool);
            // Comes after Absorb, so the vibration is scaled by the damage that is left.
            haptics.Play(receivedDamage);
            Soften(receivedDamage.Reactions.Reactions);
        }

        // The hit goes on even if the pool took all of it, so later handlers can meet a damage of
        // 0.
        return true;
    }

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        CanHandleDamage(receivedDamage);

    private void Absorb(DamageObject damage, float pool)
    {
        // Damage 30 against a pool of 20 absorbs 20, leaving 10 damage and an empty pool.
        var part = Math.Min(damage.Data.Damage, pool);
        if (part > 0f)
        {
            combatMessagesReceiver.BuildMessage(Unit, CombatMessageType.Absorb, (int)part, damage.TemporaryData.Inflictor);
            damage.Data.Damage -= part;
            Unit.State.SetAbsorbHealth(pool - part);
        }
    }

    /// <summary>
    /// Runs whenever the pool wasn't empty, however little it absorbed. The first web drops to 0
    /// and the first stun is halved, say from 4 to 2.
    /// </summary>
    private static void Soften(List<UnitReactionData> reactions)
    {
        if (reactions.OfType<WebDisableReactionData>().FirstOrDefault() is { } web)
        {
            web.DisableDuration = 0f;
        }

        if (reactions.OfType<StunnReactionData>().FirstOrDefault() is { } stun)
        {
            stun.RecoveryDuration *= StunShare;
        }
    }
}

/// <summary>Puts a <see cref="ReflectiveShieldDamageHandler"/> into a chain.</summary>
public sealed class ReflectiveShieldDamageHandlerBuilder : DamageHandlerBuilder<ReflectiveShieldDamageHandler>;
