namespace Skyline.Missions.Flow.Encounters;

/// <summary>Why an encounter is lost from outside.</summary>
public enum EncounterFailReason
{
    CampaignMissionConflict = 0,
    SideMissionConflict = 1,
    HeroDeath = 2,
}
