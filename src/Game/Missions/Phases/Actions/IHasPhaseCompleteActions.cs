namespace Skyline.Missions.Phases.Actions;

/// <summary>A phase that runs actions on completion; the factory supplies them.</summary>
public interface IHasPhaseCompleteActions
{
    IReadOnlyList<IPhaseAction> PhaseCompleteActions { get; set; }
}
