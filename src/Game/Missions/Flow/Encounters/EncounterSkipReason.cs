namespace Skyline.Missions.Flow.Encounters;

/// <summary>Why an encounter is withdrawn before the player has reached it.</summary>
public enum EncounterSkipReason
{
    CampaignMissionConflict = 0,
    SideMissionConflict = 1,
}
