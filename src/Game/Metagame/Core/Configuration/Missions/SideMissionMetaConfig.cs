namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>What comes after side missions.</summary>
public sealed class SideMissionMetaConfig
{
    public required CampaignCaseRewardSetConfig CaseRewardSet { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public int ShowInterstitialFromCampaignLevel { get; set; }
}
