/*
 * Works out the cost on each access, so toggling the cheat counts at once; without cheat options
 * the configured value applies.
 */
namespace Skyline.Configuration.Settings;

/// <inheritdoc cref="IAttackPowerConfiguration"/>
public sealed class AttackPowerConfiguration(
    IConfigProviderService configProviderService, IAttackPowerCheatOptions? attackPowerCheatOptions = null) : IAttackPowerConfiguration
{
    public int AttackPowerForUltimate => attackPowerCheatOptions is { UnlimitedPowerAttack: true }
        ? 0
        : configProviderService.Get<AttackPowerSettings>()!.AttackPowerForUltimate;
}
