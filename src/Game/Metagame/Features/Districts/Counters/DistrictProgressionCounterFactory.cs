/*
 * Rebuilds a counter from its saved state. The state holds the id and the count, while the
 * district's progression supplies the configuration and the experience for that id. The helper
 * then picks the counter class by the configuration's type.
 */
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <inheritdoc cref="IDistrictProgressionCounterFactory"/>
public sealed class DistrictProgressionCounterFactory(
    IDistrictProgressionConfiguration districtProgressionConfiguration,
    IDistrictProgressionConfigProvider districtProgressionConfigProvider) : IDistrictProgressionCounterFactory
{
    private readonly IDistrictProgressionConfiguration _configuration = AssertUtils.Required(districtProgressionConfiguration);
    private readonly IDistrictProgressionConfigProvider _configProvider = AssertUtils.Required(districtProgressionConfigProvider);

    public IProgressionCounter Create(ProgressionCounterState progressionCounterState, DistrictId districtId)
    {
        var progression = _configProvider.Get(districtId);
        // Throws if the progression has no counter with the saved id, so ids in saved games must
        // stay in the configuration.
        var counter = _configuration.GetAllCounters(progression).First(counter => counter.Id == progressionCounterState.Id);
        // The experience is fixed in the counter from here on.
        var experience = _configuration.GetCounterExperienceReward(progressionCounterState.Id, progression);
        return ProgressionCounterFactoryHelper.Create(progressionCounterState, counter, experience, districtId);
    }
}
