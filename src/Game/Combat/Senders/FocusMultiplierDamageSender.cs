using Skyline.Configuration;
using Skyline.Units;
using Skyline.Units.Presets;

namespace Skyline.Combat.Senders;

/// <summary>Scales the damage by how much focus the attacker holds.</summary>
public sealed class FocusMultiplierDamageSender(IUnit unit, IConfigProviderService configProviderService) : LinearDamageSender(unit)
{
    private readonly FocusMultiplicationConfig _config = configProviderService.Get<FocusMultiplicationConfig>()!;

    protected override void ExecuteReceiveDamageStep(DamageSenderArguments args) =>
        args.SentDamage.Data.Damage = _config.GetOutputDamage(args.SentDamage, Unit);
}
