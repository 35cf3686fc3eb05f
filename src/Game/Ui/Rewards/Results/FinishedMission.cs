using System.Globalization;
using Skyline.Configuration.Assets;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Flow.Encounters;
using Skyline.Missions.Phases;
using Skyline.Services.Reporting;
using Skyline.Ui.Hud;

namespace Skyline.Ui.Rewards.Results;

/// <summary>Describes the mission whose results are on the screen.</summary>
public sealed class FinishedMission(
    ICampaignMissionLoopProvider campaignLoopProvider, ICurrentMissionLoopProvider currentLoopProvider,
    ICurrentMissionInfoProvider currentInfoProvider, IEncounterMissionInfoProvider encounterInfoProvider,
    ICampaignProgressProvider campaignProgressProvider, IAssetDatabase assetDatabase)
{
    private const string MissionTypeIcon = "PostBattleScreen_{0}_icon";

    public bool IsCampaign => !IsEncounter
        && campaignLoopProvider.CurrentMissionLoop?.State is MissionState.CompleteWithSuccess or MissionState.CompleteWithFail;

    public IMissionInfo Info => (IsEncounter ? encounterInfoProvider.CurrentMissionInfo : currentInfoProvider.CurrentMissionInfo)
        ?? throw new InvalidOperationException("No mission has ended.");

    public MissionCompleteType CompleteType =>
        !IsEncounter && currentLoopProvider.CurrentMissionLoop?.State == MissionState.CompleteWithFail
            ? MissionCompleteType.Failed
            : MissionCompleteType.Completed;

    public Sprite Icon => assetDatabase.GetSprite(GetIconId(Info.IndicatorType));

    /// <summary>The cash that the mission has already paid.</summary>
    public int CashReward => IsCampaign
        ? campaignProgressProvider.Get().GetLastRegularResourceReward<Cash>().Amount
        : Info.GetReward(isMissionSuccess: true).Select(CashIn).FirstOrDefault(static cash => cash > 0);

    /// <summary>Ends the names of the ad placements on its screens.</summary>
    public string PlacementSuffix => IsCampaign ? "" : IsEncounter ? "_Encounter" : "_SideMission";

    public Analytics.SkillPurchaseScreenType PurchaseScreenType => IsCampaign
        ? Analytics.SkillPurchaseScreenType.X3
        : IsEncounter ? Analytics.SkillPurchaseScreenType.X3_Encounter : Analytics.SkillPurchaseScreenType.X3_SideMission;

    private bool IsEncounter => encounterInfoProvider.CurrentEncounterStatus == EncounterStatus.Complete;

    public static SpriteAssetId GetIconId(IndicatorType type) => new(string.Format(CultureInfo.InvariantCulture, MissionTypeIcon, type));

    /// <summary>0 for anything but cash.</summary>
    public static int CashIn(IContent? content) => content is ResourceContent { Resource: Cash cash } ? cash.Amount : 0;
}
