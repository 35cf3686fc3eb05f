using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers;

/// <summary>One handler in a victim's damage chain.</summary>
public interface IDamageHandler
{
    IDamageHandler Last { get; }

    IDamageHandler? Next { get; }

    string Name { get; }

    void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args);

    bool CanHandleDamage(DamageObject receivedDamage);

    /// <summary>Appends a handler or a chain and returns the new last handler.</summary>
    IDamageHandler SetNextHandler(IDamageHandler? nextHandler);

    /// <summary>The first handler from here on of exactly this type.</summary>
    IDamageHandler? Get<T>() where T : IDamageHandler;
}
