/*
 * Gates the chain: an inactive victim, a hit from its own side or a failed damage condition ends
 * it, so the handlers linked after this one are skipped. CanStartNextHandler reuses
 * CanHandleDamage, which is more than a query, since each call can trigger the animator action or
 * post a miss message.
 */
using Skyline.Combat.Damage;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Services;

namespace Skyline.Combat.Handlers;

/// <summary>Stops hits that the victim can't take.</summary>
public sealed class CanTakeDamageHandler(IUnit unit, ICombatMessagesReceiver combatMessagesReceiver) : ConditionalDamageHandler(unit)
{
    public override string Name => "Can take damage";

    public override bool CanHandleDamage(DamageObject receivedDamage)
    {
        if (!Unit.IsActive)
        {
            return false;
        }

        var attributes = receivedDamage.Data.Attributes;
        // The piercing condition is consulted only when the normal one fails, and it can't
        // override the side check.
        if (IsFromOtherSide(receivedDamage)
            && (Unit.Settings.CanTakeDamage.IsPassed(Unit) || Unit.Settings.CanDamagePierce?.IsPassed(Unit, attributes) == true))
        {
            Unit.Animator.HandleAction("AttemptToTakeDamage");
            return true;
        }

        // A miss is reported only if there is an inflictor to name; an inactive victim has already
        // returned without a message.
        if (receivedDamage.TemporaryData.Inflictor is { } inflictor)
        {
            combatMessagesReceiver.BuildMessage(Unit, CombatMessageType.Miss, 0, inflictor);
        }

        return false;
    }

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        CanHandleDamage(receivedDamage);

    /// <summary>
    /// Damage without an inflictor counts as foreign, and IgnoreTeam lets through even hits from a
    /// teammate or the victim itself.
    /// </summary>
    private bool IsFromOtherSide(DamageObject damage) =>
        damage.TemporaryData.Inflictor is not { } inflictor
        || damage.HasAttributes(DamageAttributesUtility.IgnoreTeam)
        || (inflictor.Team != Unit.Team && inflictor != Unit);
}

/// <summary>Puts a <see cref="CanTakeDamageHandler"/> into a chain.</summary>
public sealed class CanTakeDamageHandlerBuilder : DamageHandlerBuilder<CanTakeDamageHandler>;
