/*
 * Runs the subclass's step and then passes the hit on. The step finishes first, so its changes to
 * the damage or the shared arguments reach the later handlers.
 */
using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>A handler that always runs and always continues the chain.</summary>
public abstract class LinearDamageHandler(IUnit unit) : AbstractDamageHandler(unit)
{
    public sealed override void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        ExecuteHandler(receivedDamage, args);
        Next?.HandleDamage(receivedDamage, args);
    }

    protected abstract void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args);
}
