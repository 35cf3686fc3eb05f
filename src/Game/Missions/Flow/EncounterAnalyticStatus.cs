namespace Skyline.Missions.Flow;

/// <summary>How an encounter is going, and why.</summary>
public enum EncounterAnalyticStatus
{
    Initialize = 0,
    ActiveByTimer = 1,
    ActiveByHeroSense = 2,
    Accept = 3,
    SkipByDistance = 4,
    SkipByTime = 5,
    SkipByCampaignMissionConflict = 6,
    SkipBySideMissionConflict = 7,
    FailByDistance = 8,
    FailByDeath = 9,
    FailByCampaignMissionConflict = 10,
    FailBySideMissionConflict = 11,
    Complete = 12,
}
