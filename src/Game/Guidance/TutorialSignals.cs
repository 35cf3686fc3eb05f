namespace Skyline.Guidance;

/// <summary>The player held the button that a tutorial waits for.</summary>
public readonly record struct BlockingTutorialButtonSignal(float Duration);

/// <summary>The player may go where they like while they learn.</summary>
public readonly record struct FreePlayTutorialEnabledSignal;

/// <summary>The swinging tutorial has reached a step.</summary>
public readonly record struct WebSwingTutorialSignal(TutorialState State);
