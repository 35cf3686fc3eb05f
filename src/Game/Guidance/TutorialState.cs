namespace Skyline.Guidance;

/// <summary>A step of the swinging tutorial.</summary>
public enum TutorialState
{
    Start = 0,
    Complete = 1,
    ShowHold = 2,
    CompleteHold = 3,
    ShowRelease = 4,
    CompleteRelease = 5,
}
