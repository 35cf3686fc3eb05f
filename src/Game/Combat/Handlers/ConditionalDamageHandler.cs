/*
 * Asks the subclass's CanStartNextHandler once per hit and passes the hit on only if it returns
 * true. Subclasses may also do their own work in that method, side effects included.
 */
using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>A handler that can stop the chain.</summary>
public abstract class ConditionalDamageHandler(IUnit unit) : AbstractDamageHandler(unit)
{
    public sealed override void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (CanStartNextHandler(receivedDamage, args))
        {
            Next?.HandleDamage(receivedDamage, args);
        }
    }

    protected abstract bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args);
}
