namespace Skyline.Missions.Flow;

/// <summary>How an encounter is going.</summary>
public enum EncounterStatus
{
    Initialize,
    Active,
    Accept,
    Skip,
    Fail,
    Complete,
}
