namespace Skyline.Guidance.Actions;

/// <summary>The moments of the game at which queued actions run.</summary>
public enum TriggerableActionTriggerType
{
    Login,
    PreloadState,
    GameLoaded,
    CampaignMissionStart,
    CampaignMissionComplete,
    EncounterMissionComplete,
    SideMissionComplete,
    SideMissionFail,
}
