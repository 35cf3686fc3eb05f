/*
 * Exposes the lists of one FreePlayStatusConfig, which FreePlayStatusProvider checks on its ticks.
 */
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Units.Attributes;
using Skyline.Utilities;

namespace Skyline.World.FreePlay;

/// <inheritdoc cref="IFreePlayStatusConfiguration"/>
public sealed class FreePlayStatusConfiguration(IConfigProviderService configProviderService) : IFreePlayStatusConfiguration
{
    /// <summary>
    /// Checked at construction, so a missing service shows up there and not at the first read of a
    /// list.
    /// </summary>
    private readonly IConfigProviderService _configProviderService = AssertUtils.Required(configProviderService);

    public IReadOnlyList<UnitAttribute> NotFreePlayUnitAttributes => Config.NotFreePlayUnitAttributes;

    public IReadOnlyList<SceneId> FreePlayScenes => Config.FreePlayScenes;

    public IReadOnlyList<MissionType> NotFreePlayCampaignMissionTypes => Config.NotFreePlayCampaignMissionTypes;

    public IReadOnlyList<string> NotFreePlayViews => Config.NotFreePlayViews;

    /// <summary>
    /// Fetched on the first read of any list and then kept, so constructing this class does not
    /// need the configuration to be loaded yet, and repeated reads cost no further lookup.
    /// </summary>
    private FreePlayStatusConfig Config => field ??= _configProviderService.Get<FreePlayStatusConfig>()!;
}
