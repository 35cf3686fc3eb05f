namespace Skyline.Missions.Flow.Chain;

/// <summary>The screens and popups that follow a campaign mission.</summary>
public interface ICampaignMissionActionsChain
{
    /// <summary>Completes when the last one is closed.</summary>
    Task Execute();
}
