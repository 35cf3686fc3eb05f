/*
 * Looks the settings up on every access instead of keeping them; a lookup that yields null throws
 * here.
 */
using Skyline.App.Configuration;

namespace Skyline.App.Settings;

/// <inheritdoc cref="IAttackPowerConfiguration"/>
public sealed class AttackPowerConfiguration(IConfigProviderService configProviderService) : IAttackPowerConfiguration
{
    public int AttackPowerForUltimate => configProviderService.Get<AttackPowerSettings>()!.AttackPowerForUltimate;
}
