namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>How a step has ended, if it has.</summary>
public enum QuickTimeEventStepState
{
    Running,
    Complete,
    Failed,
}
