/*
 * Asks each configured builder for a handler made for the given unit and adds them to a new chain
 * in configuration order. That order matters, because some handlers set InterruptAttack and others
 * read it.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Builds a unit's damage handler chain.</summary>
public sealed class DamageHandlerFactory(IConfigProviderService configProviderService, Container container)
{
    public UnitDamageHandler CreateChain(IUnit unit)
    {
        var chain = new UnitDamageHandler(null);
        foreach (var builder in configProviderService.Get<UnitDamageHandlersConfig>()!.Handlers)
        {
            chain.AddHandler(builder.Build(unit, container));
        }

        return chain;
    }
}
