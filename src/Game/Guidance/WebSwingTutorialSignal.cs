namespace Skyline.Guidance;

/// <summary>The lesson in swinging has come to a step.</summary>
public readonly record struct WebSwingTutorialSignal(TutorialState State);
