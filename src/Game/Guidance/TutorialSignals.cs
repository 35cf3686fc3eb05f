namespace Skyline.Guidance;

/// <summary>The player held the button that a tutorial waits for.</summary>
public readonly record struct BlockingTutorialButtonSignal(float Duration);

/// <summary>A campaign mission is in progress, so the screens' tutorials may be shown.</summary>
public readonly record struct FreePlayTutorialEnabledSignal;

/// <summary>The swinging tutorial has reached a step.</summary>
public readonly record struct WebSwingTutorialSignal(TutorialState State);
