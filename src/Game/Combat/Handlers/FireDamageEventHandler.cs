/*
 * Fires a TakeDamageSignal with the damage and the interrupt flag as they stand when the chain
 * reaches this handler. A later handler's change to the flag comes too late for the signal, so the
 * handler's place in the chain matters.
 */
using Skyline.Combat.Damage;
using Skyline.Units;
using Skyline.Units.Events;

namespace Skyline.Combat.Handlers;

/// <summary>Fires the victim's damage signal.</summary>
public sealed class FireDamageEventHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Send take damage event to observer";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        Unit.Events.Fire(new TakeDamageSignal(receivedDamage, args.InterruptAttack));
}

/// <summary>Puts a <see cref="FireDamageEventHandler"/> into a chain.</summary>
public sealed class FireDamageEventHandlerBuilder : DamageHandlerBuilder<FireDamageEventHandler>;
