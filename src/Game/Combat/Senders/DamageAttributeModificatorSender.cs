/*
 * Adds an attribute to the damage for each config whose condition the attacker meets.
 * DamageModificatorSender reads the same list, so it sees these additions only if it comes later
 * in the chain.
 */
using Skyline.Configuration;
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>Gives the damage the attributes that follow from the attacker's state.</summary>
public sealed class DamageAttributeModificatorSender(IUnit unit, IConfigProviderService configProviderService) : LinearDamageSender(unit)
{
    private readonly List<UnitToDamageAttributeConfig> _configs = configProviderService.Get<UnitDamageSendersConfig>()!.AttributeConfigs;

    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args)
    {
        var attributes = args.SentDamage.Data.Attributes;
        foreach (var config in _configs)
        {
            // The Contains check keeps an attribute from being listed twice.
            if (config.Condition.IsPassed(Unit) && !attributes.Contains(config.DamageAttribute))
            {
                attributes.Add(config.DamageAttribute);
            }
        }
    }
}
