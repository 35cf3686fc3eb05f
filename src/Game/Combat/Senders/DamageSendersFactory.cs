/*
 * Turns a list of class names into a linked chain of senders for one unit, taking the list from
 * the config of the unit's team unless the caller supplies it. Each sender is created by the
 * container, with the unit as an extra argument.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>Builds a unit's damage sender chain.</summary>
public sealed class DamageSendersFactory(IConfigProviderService configProviderService, Container container)
{
    /// <summary>
    /// Keyed by the simple class name, so renaming a sender breaks configs that mention it, and two
    /// senders with the same name in different namespaces would make ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<string, Type> Senders = typeof(DamageSendersFactory).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(IDamageSender)))
        .ToDictionary(static type => type.Name);

    public UnitDamageSender CreateChain(IUnit unit) =>
        CreateChain(unit, configProviderService.Get<UnitDamageSendersConfig>()!.GetTypesChain(unit.Team));

    public UnitDamageSender CreateChain(IUnit unit, IReadOnlyList<string> typesList)
    {
        var chain = new UnitDamageSender();
        foreach (var name in typesList)
        {
            // An unknown name is logged and skipped, and the rest of the chain is still built in
            // order.
            if (CreateSender(name, unit) is { } sender)
            {
                chain.AddSender(sender);
            }
        }

        return chain;
    }

    private IDamageSender? CreateSender(string typeName, IUnit unit)
    {
        if (Senders.TryGetValue(typeName, out var type))
        {
            return (IDamageSender)container.Instantiate(type, unit);
        }

        Log.Error($"The damage sender of type {typeName} is not supported yet.");
        return null;
    }
}
