namespace Skyline.Missions.Phases;

/// <summary>Creates phases from their configs.</summary>
public interface IPhaseFactory
{
    /// <summary>A new phase; null, with an error in the log, if no phase class serves the config's exact class.</summary>
    IPhase? Build(IPhaseConfig config);
}
