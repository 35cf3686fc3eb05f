using Skyline.Combat.Life;
using Skyline.Metagame.Core.Configuration;

namespace Skyline.Configuration.Settings;

/// <inheritdoc cref="IUnitDamageRendererConfiguration"/>
/// <remarks>The stages stand in rising order: the last one that is reached counts.</remarks>
public sealed class UnitDamageRendererSetConfig : ConfigurationAssetList<UnitDamageRendererConfig>, IUnitDamageRendererConfiguration
{
    public UnitDamageStage GetDamageStage(float damagePercent) =>
        this.LastOrDefault(config => config.DamagePercent <= damagePercent)?.DamageStage
        ?? throw new ConfigurationException(FormattableString.Invariant(
            $"Can't find {nameof(UnitDamageRendererConfig)} for damage percent {damagePercent}"));
}
