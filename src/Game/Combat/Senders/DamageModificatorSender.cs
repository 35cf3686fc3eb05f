/*
 * Runs the modifiers of each config that matches both the attacker and the attributes of the
 * damage. They all receive the same damage object, in config order, so a change made by one is
 * visible to the next.
 */
using Skyline.Configuration;
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>Applies the damage modifiers that match the attacker's state and the attack.</summary>
public sealed class DamageModificatorSender(IUnit unit, IConfigProviderService configProviderService) : LinearDamageSender(unit)
{
    private readonly List<ModificationConfig> _configs = configProviderService.Get<UnitDamageSendersConfig>()!.ModificationConfigs;

    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args)
    {
        foreach (var config in _configs)
        {
            // Attributes are read at this moment, including those that earlier senders added.
            if (config.Condition.IsPassed(Unit) && config.DamageAttribute.IsPassed(args.SentDamage.Data.Attributes))
            {
                foreach (var modificator in config.Modificators)
                {
                    modificator.TryModify(Unit, args.SentDamage);
                }
            }
        }
    }
}
