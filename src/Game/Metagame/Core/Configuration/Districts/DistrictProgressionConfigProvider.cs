/*
 * Looks up the DistrictProgressionConfig of one district in the current game configuration, for
 * callers such as DistrictProgressionConfiguration.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <inheritdoc cref="IDistrictProgressionConfigProvider"/>
public sealed class DistrictProgressionConfigProvider(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IDistrictProgressionConfigProvider
{
    public DistrictProgressionConfig Get(DistrictId districtId)
    {
        // Checks the id before the lookup, so an empty one is reported under its parameter name
        // rather than as a district that isn't configured.
        AssertUtils.NotEmpty(districtId, nameof(districtId));
        return Config.GetDistrictProgressionConfig(districtId);
    }
}
