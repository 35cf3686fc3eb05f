using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Construction;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Missions.Flow.Campaign;

/// <inheritdoc cref="ICampaignMissionGenerator"/>
public sealed class CampaignMissionGenerator(
    LevelsGeneratorConfig levelsGeneratorConfig,
    IGameFeaturesConfiguration gameFeaturesConfiguration,
    IDynamicRewardConfiguration dynamicRewardConfiguration,
    ICampaignLevelProvider campaignLevelProvider,
    ICampaignLevelsDatabaseInfoProvider levelsDatabaseInfoProvider,
    IMissionsStructureConstructor missionsStructureConstructor)
    : ICampaignMissionGenerator, ICampaignMissionInfoProvider, ICampaignMissionDataProvider, ICampaignChainDataProvider
{
    private Func<IMissionInfo>? _placeMission;

    public IMissionInfo? CurrentMissionInfo { get; private set; }

    public CampaignMissionChain? CurrentChain { get; private set; }

    public int CurrentMissionIndex { get; private set; }

    public bool IsBoss => Mission.Type == MissionType.BossFight;

    public CompleteScreenType CompleteScreenType => Mission.CompleteScreenType;

    public bool HasCompleteScreen => Mission.HasCompleteScreen;

    private IMissionInfo Mission => CurrentMissionInfo ?? throw new InvalidOperationException("No campaign mission has been generated.");

    public void GenerateIfNotExists() => CurrentMissionInfo ??= GenerateMission();

    public void Renew() => CurrentMissionInfo = _placeMission?.Invoke();

    public void Reset()
    {
        _placeMission = null;
        CurrentMissionInfo = null;
        CurrentChain = null;
        CurrentMissionIndex = 0;
    }

    public IReadOnlyList<IContent> GetReward(bool isMissionSuccess) => gameFeaturesConfiguration.IsDynamicRegularRewardEnabled
        ? [dynamicRewardConfiguration.GetRegularReward(campaignLevelProvider.CurrentLevel).Content]
        : Mission.GetReward(isMissionSuccess);

    private static int CountRepeats(CampaignMissionDatabase database, int level)
    {
        var (firstPassOnly, any) = (database.GetFirstPassOnlyMissionCount(), database.GetAnyMissionCount());
        return level > firstPassOnly && any > 0 ? (level - firstPassOnly) / any : 0;
    }

    private IMissionInfo GenerateMission()
    {
        var level = campaignLevelProvider.CurrentLevel;
        var database = levelsGeneratorConfig.GetLevels(levelsDatabaseInfoProvider.DatabaseId);
        var entry = database.GetMission(level);
        CurrentChain = database.GetMissionChain(level);
        CurrentMissionIndex = CurrentChain.IndexOf(entry) + CurrentChain.MissionCount * CountRepeats(database, level);
        var random = RandomServiceProvider.GetDefault();
        var startPoint = entry.MissionPoints.SelectRandom(random)
            ?? throw new InvalidOperationException($"The mission '{entry.Name}' has no start point.");
        var template = entry.MissionPrefabs.SelectRandom(random)
            ?? throw new InvalidOperationException($"The mission '{entry.Name}' has no template.");
        _placeMission = () => missionsStructureConstructor.ConstructMission(
            MissionFamily.Campaign, startPoint, Vector3.Zero, [template], entry.RegularReward, entry.MetaGameType, entry.IndicatorType);
        return _placeMission();
    }
}
