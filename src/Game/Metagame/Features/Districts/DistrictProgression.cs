using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Districts.Counters;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Districts;

/// <summary>A district's progression: levels earned by actions in it.</summary>
public sealed class DistrictProgression(
    DistrictProgressionState state,
    IDistrictProgressionConfiguration districtProgressionConfiguration,
    ICampaignLevelProvider campaignLevelProvider,
    IDistrictProgressionCounterFactory districtProgressionCounterFactory,
    IDistrictConfiguration districtConfiguration,
    IDistrictProgressionConfigProvider districtProgressionConfigProvider,
    ISignalObserver signalObserver) : Progression(state, districtProgressionConfiguration, campaignLevelProvider)
{
    private readonly DistrictProgressionState _state = state;
    private readonly IDistrictProgressionConfiguration _configuration = districtProgressionConfiguration;
    private readonly IDistrictProgressionCounterFactory _counterFactory = AssertUtils.Required(districtProgressionCounterFactory);
    private readonly IDistrictConfiguration _districtConfiguration = AssertUtils.Required(districtConfiguration);
    private readonly IDistrictProgressionConfigProvider _configProvider = AssertUtils.Required(districtProgressionConfigProvider);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);

    public DistrictId DistrictId => _state.DistrictId;

    public IDistrictInfo DistrictInfo => _districtConfiguration.GetDistrictInfo(DistrictId);

    public IProgressionUnitStandInfo UnitStandInfo => _configuration.GetUnitStandInfo(DistrictId);

    public IDistrictProgressionViewInfo ViewInfo => _configuration.GetViewInfo(DistrictId);

    protected override IReadOnlyList<IProgressionCounter> ProgressionCounters =>
    [
        .. _configuration.GetAllCounters(Config)
            .Select(counter => _state.Counters.First(saved => saved.Id == counter.Id))
            .Select(saved => _counterFactory.Create(saved, DistrictId)),
    ];

    protected override ProgressionConfig Config => _configProvider.Get(DistrictId);

    protected override void SendProgressionCounterExperienceEarnedSignal(int experienceEarned, ProgressionCounterId progressionCounterId) =>
        _signalObserver.Fire(new DistrictProgressionCounterExperienceEarnedSignal(DistrictId, experienceEarned, progressionCounterId));

    protected override void SendExperienceChangedSignal(int oldExperience, int newExperience, ProgressionCounterId progressionCounterId) =>
        _signalObserver.Fire(
            new DistrictProgressionExperienceChangedSignal(DistrictId, oldExperience, newExperience, progressionCounterId));

    protected override void SendLevelChangedSignal(int oldLevel, int newLevel, ProgressionCounterId progressionCounterId) =>
        _signalObserver.Fire(new DistrictProgressionLevelChangedSignal(DistrictId, oldLevel, newLevel, progressionCounterId));
}
