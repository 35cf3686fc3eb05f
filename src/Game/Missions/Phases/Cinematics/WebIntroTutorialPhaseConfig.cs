namespace Skyline.Missions.Phases.Cinematics;

/// <summary>The swing lesson of a mission.</summary>
public sealed record WebIntroTutorialPhaseConfig(WebIntroConfig WebIntro) : IPhaseConfig;
