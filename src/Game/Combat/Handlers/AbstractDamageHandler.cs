/*
 * Links damage handlers into a singly linked list in which each handler's HandleDamage decides
 * whether the next one runs.
 */
using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Base of the handlers in a victim's damage chain.</summary>
public abstract class AbstractDamageHandler(IUnit unit) : IDamageHandler
{
    public IDamageHandler Last => Next?.Last ?? this;

    public IDamageHandler? Next { get; private set; }

    public abstract string Name { get; }

    protected IUnit Unit { get; } = unit;

    public abstract void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args);

    public virtual bool CanHandleDamage(DamageObject receivedDamage) => true;

    /// <summary>
    /// Inserts directly after this handler and keeps the old rest: with A followed by B,
    /// A.SetNextHandler(C) gives A, C, B and returns B. Passing null cuts off the rest and returns
    /// this handler.
    /// </summary>
    public IDamageHandler SetNextHandler(IDamageHandler? nextHandler)
    {
        var rest = Next;
        Next = nextHandler;
        return nextHandler is null ? this : rest is null ? Last : Last.SetNextHandler(rest);
    }

    public IDamageHandler? Get<T>() where T : IDamageHandler => GetType() == typeof(T) ? this : Next?.Get<T>();
}
