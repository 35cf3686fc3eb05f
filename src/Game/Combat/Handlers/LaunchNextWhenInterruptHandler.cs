using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Stops the chain for hits that don't interrupt.</summary>
public sealed class LaunchNextWhenInterruptHandler(IUnit unit) : ConditionalDamageHandler(unit)
{
    public override string Name => "Is available use reactions";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args) => args.InterruptAttack;
}

/// <summary>Puts a <see cref="LaunchNextWhenInterruptHandler"/> into a chain.</summary>
public sealed class LaunchNextWhenInterruptHandlerBuilder : DamageHandlerBuilder<LaunchNextWhenInterruptHandler>;
