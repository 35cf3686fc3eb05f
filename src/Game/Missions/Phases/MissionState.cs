namespace Skyline.Missions.Phases;

/// <summary>How far a mission, or one of its phases, has come.</summary>
public enum MissionState
{
    Initialization = 0,
    Prepared = 1,
    InProgress = 2,
    CompleteWithSuccess = 3,
    CompleteWithFail = 4,
}
