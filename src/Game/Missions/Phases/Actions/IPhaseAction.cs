namespace Skyline.Missions.Phases.Actions;

/// <summary>Something a phase does at the moment it completes.</summary>
public interface IPhaseAction
{
    void Invoke();
}
