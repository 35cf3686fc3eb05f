namespace Skyline.Guidance.Conversations;

/// <summary>What speaking a line does.</summary>
public enum ActionType
{
    AcceptSideMission = 0,
    Decline = 1,
    None = 2,
    AcceptMission = 3,
}
