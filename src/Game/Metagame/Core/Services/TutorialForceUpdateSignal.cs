namespace Skyline.Metagame.Core.Services;

/// <summary>Something happened that a tutorial may wait for.</summary>
public readonly record struct TutorialForceUpdateSignal;
