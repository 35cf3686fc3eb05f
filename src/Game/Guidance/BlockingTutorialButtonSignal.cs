namespace Skyline.Guidance;

/// <summary>The player held the button that a tutorial waits for.</summary>
public readonly record struct BlockingTutorialButtonSignal(float Duration);
