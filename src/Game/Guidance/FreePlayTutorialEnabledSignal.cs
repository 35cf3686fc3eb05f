namespace Skyline.Guidance;

/// <summary>The player may go where they like while they learn.</summary>
public readonly record struct FreePlayTutorialEnabledSignal;
