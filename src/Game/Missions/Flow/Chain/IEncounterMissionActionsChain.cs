namespace Skyline.Missions.Flow.Chain;

/// <summary>The screens after an encounter.</summary>
public interface IEncounterMissionActionsChain
{
    Task Execute();
}
