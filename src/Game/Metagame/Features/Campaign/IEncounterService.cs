using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Features.Campaign;

/// <summary>Counts encounters and gives what the player earns by them.</summary>
public interface IEncounterService
{
    int CurrentEncounterActivationId { get; }

    void ActivateEncounter();

    void CompleteEncounter(bool hasCompleteScreen, IEnumerable<IContent> reward);
}
