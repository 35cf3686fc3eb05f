namespace Skyline.Missions.Phases.Actions;

/// <summary>A phase config that lists actions to run on completion.</summary>
public interface IHasPhaseCompleteActionConfigs
{
    IReadOnlyList<IPhaseActionConfig> PhaseCompleteActionConfigs { get; }
}
