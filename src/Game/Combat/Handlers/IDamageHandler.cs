using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers;

/// <summary>One link of the chain through which a victim takes a hit.</summary>
public interface IDamageHandler
{
    IDamageHandler Last { get; }

    IDamageHandler? Next { get; }

    string Name { get; }

    void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args);

    bool CanHandleDamage(DamageObject receivedDamage);

    /// <summary>Puts a link, or a chain of them, behind this one; gives back the last of all.</summary>
    IDamageHandler SetNextHandler(IDamageHandler? nextHandler);

    /// <summary>The first link from here on whose class is exactly this one.</summary>
    IDamageHandler? Get<T>() where T : IDamageHandler;
}
