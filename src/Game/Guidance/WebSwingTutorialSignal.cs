namespace Skyline.Guidance;

/// <summary>The swinging tutorial has reached a step.</summary>
public readonly record struct WebSwingTutorialSignal(TutorialState State);
