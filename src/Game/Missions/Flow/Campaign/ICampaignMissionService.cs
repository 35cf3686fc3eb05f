namespace Skyline.Missions.Flow.Campaign;

/// <summary>Runs one campaign mission at a time.</summary>
public interface ICampaignMissionService
{
    Task StartMission();

    /// <summary>Stops the mission and places it anew, so that the next start replays it.</summary>
    Task ClearMission();

    /// <summary>Stops the mission and removes it, so that the next start plays the then current level.</summary>
    Task DestroyMission();
}
