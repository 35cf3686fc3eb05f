/*
 * Serves the district-specific parts of a progression, the hero stand and the screen's look, on
 * top of what ProgressionConfiguration answers. Both getters fetch the whole district entry from
 * the injected provider and hand out one part of it through a read-only interface.
 */
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Districts;

/// <inheritdoc cref="IDistrictProgressionConfiguration"/>
public sealed class DistrictProgressionConfiguration : ProgressionConfiguration, IDistrictProgressionConfiguration
{
    private readonly IDistrictProgressionConfigProvider _districtProgressionConfigProvider;

    public DistrictProgressionConfiguration(
        IGameConfigProvider gameConfigProvider, IDistrictProgressionConfigProvider districtProgressionConfigProvider)
        : base(gameConfigProvider)
    {
        // The base constructor receives only the game configuration, so this second dependency is
        // checked here, before a getter can use it.
        AssertUtils.NotNull(districtProgressionConfigProvider, nameof(districtProgressionConfigProvider));
        _districtProgressionConfigProvider = districtProgressionConfigProvider;
    }

    /// <summary>
    /// The provider checks the district id, so this method and GetViewInfo don't repeat the check.
    /// </summary>
    public IProgressionUnitStandInfo GetUnitStandInfo(DistrictId districtId) =>
        _districtProgressionConfigProvider.Get(districtId).UnitStandConfig;

    public IDistrictProgressionViewInfo GetViewInfo(DistrictId districtId) => _districtProgressionConfigProvider.Get(districtId).ViewConfig;
}
