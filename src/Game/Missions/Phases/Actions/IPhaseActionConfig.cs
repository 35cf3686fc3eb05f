namespace Skyline.Missions.Phases.Actions;

/// <summary>The settings of a phase action; each config class has exactly one action class.</summary>
public interface IPhaseActionConfig;
