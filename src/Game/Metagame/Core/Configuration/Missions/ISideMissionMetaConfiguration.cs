using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>Reads what comes after side missions.</summary>
public interface ISideMissionMetaConfiguration
{
    int ShowInterstitialFromCampaignLevel { get; }

    /// <summary>New copies of what the cases hold; the showings of their game are counted from 1.</summary>
    IReadOnlyList<ContentItem> GetCaseReward(int metaGameShownCount);
}
