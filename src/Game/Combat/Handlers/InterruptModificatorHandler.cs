using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Decides for victims in a certain state whether a hit interrupts them.</summary>
public sealed class InterruptModificatorHandler(IUnit unit, InterruptModificatorHandlerBuilder config) : LinearDamageHandler(unit)
{
    public override string Name => nameof(InterruptModificatorHandler);

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (config.Condition.IsPassed(Unit))
        {
            args.InterruptAttack = config.NewInterruptState;
        }
    }
}
