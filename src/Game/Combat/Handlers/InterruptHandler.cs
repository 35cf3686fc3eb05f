using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Decides whether the hit interrupts the victim's skill.</summary>
public sealed class InterruptHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Try interrupt skills";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        args.InterruptAttack = Unit.CombatManager.CanInterrupt(receivedDamage.TemporaryData.Priority);
}

/// <summary>Puts an <see cref="InterruptHandler"/> into a chain.</summary>
public sealed class InterruptHandlerBuilder : DamageHandlerBuilder<InterruptHandler>;
