namespace Skyline.Missions.Phases;

/// <summary>The settings of one step of a mission; each config class has exactly one phase class.</summary>
public interface IPhaseConfig;
