namespace Skyline.Guidance.Actions;

/// <summary>The game events on which queued actions run.</summary>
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
