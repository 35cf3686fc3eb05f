using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <summary>Counts the encounters that the player met and completed.</summary>
public sealed class EncounterProgress(EncounterProgressState state)
{
    private readonly EncounterProgressState _state = AssertUtils.Required(state);

    /// <summary>The number of the encounter that began last.</summary>
    public int ActivationId => _state.ActivationAmount;

    public void ActivateEncounter() => _state.ActivationAmount++;

    public void CompleteEncounter() => _state.CompleteAmount++;
}
